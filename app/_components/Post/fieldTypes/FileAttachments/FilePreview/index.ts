export { FilePreviewAddEditMode } from './FilePreviewAddEditMode';
export { FilePreviewViewMode } from './FilePreviewViewMode';
