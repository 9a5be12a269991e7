import { OverallProgress } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useTrainingContext } from './Context';

/** The number of learners who have completed the course. */
export function ProgressBar() {
  const { progress } = useTrainingContext();
  return (
    <OverallProgress
      completed={progress?.totalCompleted}
      total={progress?.totalLearners}
      labelId="complete_learners_desc"
    />
  );
}
