export { AttachmentButton } from './AttachmentButton';
