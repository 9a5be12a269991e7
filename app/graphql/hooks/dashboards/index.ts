export { usePolicyDashboard } from './query';
