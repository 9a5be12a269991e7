export { CourseProgressListItem } from './CourseProgressListItem';
export { UserProgressListItem } from './UserProgressListItem';
