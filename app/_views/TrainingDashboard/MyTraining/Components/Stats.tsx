/*
 * Shows how many courses and lessons the member has.
 */
import { OverviewStat, OverviewStatType, Section } from 'app/_components/SharedDashboardComponents';
import { OverviewStats } from 'app/_components/SharedDashboardComponents/OverviewStat';
import { useMyTrainingContext } from 'app/_views/TrainingDashboard/MyTraining/Context/MyTrainingContext';

export function Stats() {
  // The counts are undefined, not zero, until progress has loaded.
  const { progress } = useMyTrainingContext();
  return (
    <Section>
      <OverviewStats>
        <OverviewStat type={OverviewStatType.courses} count={progress?.totalCourses} />
        <OverviewStat type={OverviewStatType.lessons} count={progress?.totalLessons} />
      </OverviewStats>
    </Section>
  );
}
