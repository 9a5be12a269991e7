export { Courses } from './Courses';
export { Filters } from './Filters';
export { Progress } from './Progress';
export { Stats } from './Stats';
