export { Filters } from './Filters';
export { Posts } from './Posts';
export { Progress } from './Progress';
export { TaskTypeToggle } from './TaskTypeToggle';
