export { RoomTaskDashboard, RoomTaskDashboard as default } from './RoomTaskDashboard';
