import { OverviewStat, OverviewStatType, Section } from 'app/_components/SharedDashboardComponents';
import { OverviewStats } from 'app/_components/SharedDashboardComponents/OverviewStat';
import { useTrainingDashboardContext } from 'app/_views/TrainingDashboard/Context';

/** What the member runs, as a whole. */
export function Stats() {
  const { progress } = useTrainingDashboardContext();
  return (
    <Section>
      <OverviewStats>
        <OverviewStat type={OverviewStatType.trainingRooms} count={progress?.totalCourses} />
        <OverviewStat type={OverviewStatType.lessonPosts} count={progress?.totalLessons} />
        <OverviewStat type={OverviewStatType.learners} count={progress?.totalLearners} />
      </OverviewStats>
    </Section>
  );
}
