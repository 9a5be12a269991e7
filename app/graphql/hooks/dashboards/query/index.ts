export { useMyTeamUsers } from './useMyTeamUsers';
export { usePolicyDashboard } from './usePolicyDashboard';
export { useRoomTaskDashboard } from './useRoomTaskDashboard';
export { useTaskDashboardInfo } from './useTaskDashboardInfo';
export { useTasksAssignedToMe } from './useTasksAssignedToMe';
export { useTasksCreatedByMe } from './useTasksCreatedByMe';
