import { DashboardPageType } from 'app/_views/RoomViews/DashbboardPages/DashboardPageType';
import { RoomPage } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/RoomPage';
import { Filters, Posts, Progress, TaskTypeToggle } from './Components';
import { withRoomTaskDashboarContextdProvider } from './Context';

/** The tasks of a room. Starts with the signed-in member's open tasks. */
export const RoomTaskDashboard = withRoomTaskDashboarContextdProvider(() => (
  <RoomPage type={DashboardPageType.tasks} titleId="tasks">
    <TaskTypeToggle />
    <Progress />
    <Filters />
    <Posts />
  </RoomPage>
));
