export { Filters } from './Filters/Filters';
export { Tasks } from './Tasks/Tasks';
export { TaskTypeToggle } from './TaskTypeToggle';
