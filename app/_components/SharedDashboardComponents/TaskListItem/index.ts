export { TaskListItem } from './TaskListItem';
