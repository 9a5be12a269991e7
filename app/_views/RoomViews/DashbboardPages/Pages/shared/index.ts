export { OverviewStat, OverviewStatType } from 'app/_components/SharedDashboardComponents';
export { Section } from './Section';
export { StyledLabel } from './StyledLabel';
