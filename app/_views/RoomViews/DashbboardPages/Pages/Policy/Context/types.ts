/*
 * Describes the two filters of the policy page, the values they start with and the actions that
 * change them.
 */
import { PolicyDashboardCompleteness } from 'app/graphql/hooks/dashboards/query/usePolicyDashboard';

export interface PolicyDashboardState {
  completeness: PolicyDashboardCompleteness;
  searchValue: string;
}

export const DEFAULT_INITIAL_STATE: PolicyDashboardState = {
  completeness: PolicyDashboardCompleteness.all,
  searchValue: '',
};

export enum PolicyDashboardActionType {
  setCompleteness = 0,
  setSearchValue = 1,
}
