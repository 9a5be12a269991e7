export { TaskDashboard as default } from './TaskDashboard';
