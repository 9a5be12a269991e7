import { OverviewStats } from 'app/_components/SharedDashboardComponents/OverviewStat';
import {
  OverviewStat,
  OverviewStatType,
  Section,
  StyledLabel,
} from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useAppAnalyticsContext } from './AppAnalyticContext';

export function Overview() {
  const { activeUsersCount, loggedInUsersCount, contentCreatorsCount } = useAppAnalyticsContext().data;
  return (
    <Section>
      <StyledLabel id="overview" />
      <OverviewStats>
        <OverviewStat type={OverviewStatType.activeUsers} count={activeUsersCount ?? undefined} />
        <OverviewStat type={OverviewStatType.loggedInUsers} count={loggedInUsersCount ?? undefined} />
        <OverviewStat type={OverviewStatType.contentCreators} count={contentCreatorsCount ?? undefined} />
      </OverviewStats>
    </Section>
  );
}
