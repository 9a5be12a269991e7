export { FolderEmailModalBody, FolderEmailModalBody as default } from './FolderEmailModalBody';
