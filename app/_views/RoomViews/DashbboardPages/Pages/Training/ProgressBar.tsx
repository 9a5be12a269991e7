import { OverallProgress } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useTrainingContext } from './Context';

/** How many of the learners are through. */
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
