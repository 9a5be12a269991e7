/*
 * Renders a row for each learner in the context. The learners arrive already filtered, so the list
 * does no filtering itself.
 */
import { DashboardList } from 'app/_components/SharedDashboardComponents/DashboardList';
import { useTrainingContext } from 'app/_views/RoomViews/DashbboardPages/Pages/Training/Context';
import { Learner } from './Learner';

export function LearnersList() {
  const { dashboard, learners } = useTrainingContext();
  return (
    <DashboardList dashboard={dashboard} items={learners} moreLabelId="load_more_learners">
      {(learner) => <Learner learner={learner} />}
    </DashboardList>
  );
}
