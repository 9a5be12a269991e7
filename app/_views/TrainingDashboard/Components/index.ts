export { Courses } from './Courses';
export { Filters } from './Filters';
export { Learners } from './Learners';
export { Stats } from './Stats';
export { ViewToggle } from './ViewToggle';
