export { Header } from './Header';
export { OverviewStat, OverviewStatType } from './OverviewStat';
export { Section } from './Section';
export { TaskListItem } from './TaskListItem';
export { CourseProgressListItem, UserProgressListItem } from './Training';
