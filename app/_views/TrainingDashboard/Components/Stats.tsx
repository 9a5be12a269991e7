/*
 * Passes three totals from the context's progress to the stat tiles.
 */
import { OverviewStat, OverviewStatType, Section } from 'app/_components/SharedDashboardComponents';
import { OverviewStats } from 'app/_components/SharedDashboardComponents/OverviewStat';
import { useTrainingDashboardContext } from 'app/_views/TrainingDashboard/Context';

/** The total numbers of courses, lessons and learners. */
export function Stats() {
  // Before the first load progress is undefined, so the counts are undefined too and not zero,
  // which keeps "not known yet" apart from "none".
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
