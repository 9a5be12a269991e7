export { ViewerInputDashboard } from './ViewerInputDashboard';
