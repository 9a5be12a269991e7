import { DashboardPageType } from 'app/_views/RoomViews/DashbboardPages/DashboardPageType';
import { RoomPage } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/RoomPage';
import { Filters, Posts, Progress, TaskTypeToggle } from './Components';
import { withRoomTaskDashboarContextdProvider } from './Context';

/** The tasks of a room, at first those that the member still has to do. */
export const RoomTaskDashboard = withRoomTaskDashboarContextdProvider(() => (
  <RoomPage type={DashboardPageType.tasks} titleId="tasks">
    <TaskTypeToggle />
    <Progress />
    <Filters />
    <Posts />
  </RoomPage>
));
