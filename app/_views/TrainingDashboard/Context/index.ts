export { useTrainingDashboardContext } from './TrainingDashboardContext';
