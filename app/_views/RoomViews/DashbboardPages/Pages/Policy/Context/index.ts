export { usePolicyDashboardContext } from './PolicyDashboardContext';
export { withPolicyDashboardContextProvider } from './withPolicyDashboardContextProvider';
