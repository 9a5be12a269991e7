export { DatasetSelect } from './DatasetSelect';
export { DatasetSelectAddEditMode } from './DatasetSelectAddEditMode';
