/*
 * Lays out the training dashboard and shows either the course or the learner list, depending on
 * the context's view. The toggle, totals and filters stay mounted when the view changes, while the
 * lists replace each other.
 */
import { DashboardScreen } from 'app/_components/SharedDashboardComponents/DashboardScreen';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { Courses, Filters, Learners, Stats, ViewToggle } from './Components';
import { useTrainingDashboardContext } from './Context';
import { TrainingDashboardViewType } from './Context/types';
import { withTrainingDashboardContextProvider } from './Context/withTrainingDashboardContextProvider';

/** The progress of all learners, for members who manage training. */
export const TrainingDashboard = withTrainingDashboardContextProvider(() => {
  // Reading the context works here because the wrapper renders this component inside its provider.
  const { viewType } = useTrainingDashboardContext();
  return (
    <DashboardScreen type="trainingDashboard" title={useTranslate({ id: 'training_dashboard' })}>
      <ViewToggle />
      <Stats />
      <Filters />
      {viewType === TrainingDashboardViewType.courses ? <Courses /> : <Learners />}
    </DashboardScreen>
  );
});

export default TrainingDashboard;
