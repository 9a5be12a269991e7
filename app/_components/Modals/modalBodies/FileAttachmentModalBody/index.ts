export { default, FileAttachmentModalBody } from './FileAttachmentModalBody';
