import { DashboardScreen } from 'app/_components/SharedDashboardComponents/DashboardScreen';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { Courses, Filters, Progress, Stats } from './Components';
import { withMyTrainingContextProvider } from './Context/MyTrainingContext';

/** The signed-in member's courses and their progress. */
export const MyTraining = withMyTrainingContextProvider(() => (
  <DashboardScreen type="training" title={useTranslate({ id: 'my_training' })}>
    <Stats />
    <Progress />
    <Filters />
    <Courses />
  </DashboardScreen>
));
