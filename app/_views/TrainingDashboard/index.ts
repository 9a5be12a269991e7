export { default } from './TrainingDashboard';
