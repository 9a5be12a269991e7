export { useTaskDashboardContext } from './TaskDashboardContext';
export { TaskToggleType } from './types';
export { withTaskDashboardContextProvider } from './withTaskDashboardContextProvider';
