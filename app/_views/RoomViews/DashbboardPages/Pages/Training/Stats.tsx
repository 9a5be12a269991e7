/*
 * Shows the course's number of lessons and learners.
 */
import { Figures } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useTrainingContext } from './Context';

export function Stats() {
  const { progress } = useTrainingContext();
  // Figures displays the counts in key order, so lessons come first.
  const counts = { lessonPosts: progress?.totalLessons, learners: progress?.totalLearners };
  return <Figures labelId="stats" counts={counts} />;
}
