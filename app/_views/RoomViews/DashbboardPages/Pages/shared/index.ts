export { OverviewStat, OverviewStatType } from 'app/_components/SharedDashboardComponents';
export { Figures } from './Figures';
export { NoContent } from './NoContent';
export { OverallProgress } from './OverallProgress';
export { Section } from './Section';
export { ShowMoreList } from './ShowMoreList';
export { StyledLabel } from './StyledLabel';
