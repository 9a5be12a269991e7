export { useRoomTaskDashboardContext } from './RoomTaskDashboardContext';
export { withRoomTaskDashboarContextdProvider } from './withRoomTaskDashboarContextdProvider';
