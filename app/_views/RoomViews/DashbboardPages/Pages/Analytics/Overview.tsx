import { OverviewStats } from 'app/_components/SharedDashboardComponents/OverviewStat';
import {
  OverviewStat,
  OverviewStatType,
  Section,
  StyledLabel,
} from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useAnalyticsContext } from './Context';

export function Overview() {
  const { postsCount = 0, commentsCount = 0, attachmentsCount = 0 } = useAnalyticsContext().data;
  return (
    <Section>
      <StyledLabel id="overview" />
      <OverviewStats>
        <OverviewStat type={OverviewStatType.posts} count={postsCount} />
        <OverviewStat type={OverviewStatType.comments} count={commentsCount} />
        <OverviewStat type={OverviewStatType.attachments} count={attachmentsCount} />
      </OverviewStats>
    </Section>
  );
}
