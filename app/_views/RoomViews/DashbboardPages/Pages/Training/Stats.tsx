import { OverviewStats } from 'app/_components/SharedDashboardComponents/OverviewStat';
import {
  OverviewStat,
  OverviewStatType,
  Section,
  StyledLabel,
} from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useTrainingContext } from './Context';

export function Stats() {
  const { progress } = useTrainingContext();
  return (
    <Section>
      <StyledLabel id="stats" />
      <OverviewStats>
        <OverviewStat type={OverviewStatType.lessonPosts} count={progress?.totalLessons} />
        <OverviewStat type={OverviewStatType.learners} count={progress?.totalLearners} />
      </OverviewStats>
    </Section>
  );
}
