export { TaskUserFilterModalBody, TaskUserFilterModalBody as default } from './TaskUserFilterModalBody';
