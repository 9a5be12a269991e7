/*
 * Defines the context that carries the policy page's filters, members and progress from the
 * provider to the components. The types of users and progress are derived from the query hook, so
 * a change to its result surfaces here at compile time.
 */
import type { Dashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import type { usePolicyDashboard } from 'app/graphql/hooks/dashboards/query/usePolicyDashboard';
import { createContext, useContext } from 'react';
import type { PolicyDashboardState } from './types';

type PolicyDashboard = Required<ReturnType<typeof usePolicyDashboard>['data']>;

interface PolicyDashboardContextValue extends PolicyDashboardState {
  roomId: string;
  dashboard: Dashboard;
  users: PolicyDashboard['users'];
  /** The progress of the whole room, regardless of the list's filters. Undefined until it has loaded. */
  progress?: PolicyDashboard['progress'];
  onSetCompleteness: (completeness: PolicyDashboardState['completeness']) => void;
  onSetSearchValue: (text: string) => void;
}

/**
 * Null by default, so that the hook below can detect a missing provider and throw.
 */
export const PolicyDashboardContext = createContext<PolicyDashboardContextValue | null>(null);

export function usePolicyDashboardContext() {
  const value = useContext(PolicyDashboardContext);
  if (!value) throw new Error('usePolicyDashboardContext needs the PolicyDashboardContextProvider');
  return value;
}
