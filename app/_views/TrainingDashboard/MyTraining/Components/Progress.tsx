/*
 * Passes the context's course totals to OverallProgress.
 */
import { OverallProgress } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useMyTrainingContext } from 'app/_views/TrainingDashboard/MyTraining/Context/MyTrainingContext';

/** The number of completed courses. */
export function Progress() {
  // Until progress has loaded the total stays undefined. Loaded progress without a total counts as
  // 0.
  const { progress } = useMyTrainingContext();
  return (
    <OverallProgress
      completed={progress?.coursesCompleted}
      total={progress && (progress.totalCourses ?? 0)}
      labelId="complete_courses_desc"
    />
  );
}
