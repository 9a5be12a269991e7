import { DashboardPageType } from 'app/_views/RoomViews/DashbboardPages/DashboardPageType';
import { RoomPage } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/RoomPage';
import { withTrainingContextProvider } from './Context';
import { Learners } from './Learners';
import { ProgressBar } from './ProgressBar';
import { Stats } from './Stats';

/** The progress of a course's learners. */
export const Training = withTrainingContextProvider(() => (
  <RoomPage type={DashboardPageType.training} titleId="training">
    <Stats />
    <ProgressBar />
    <Learners />
  </RoomPage>
));
