export { AddNewComment } from './AddNewComment';
