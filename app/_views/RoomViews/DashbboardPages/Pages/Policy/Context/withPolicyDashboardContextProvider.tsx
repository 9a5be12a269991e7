/*
 * Holds the policy page's filters and loads its members. A setter dispatches to the reducer, the
 * new state goes to useDashboard as the filter, and the query's data reaches the components
 * through the context.
 */
import { useDashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import { useLastKnown } from 'app/_components/SharedDashboardComponents/useLastKnown';
import { withRoomContext } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/withRoomContext';
import { usePolicyDashboard } from 'app/graphql/hooks/dashboards';
import { type ReactNode, useMemo, useReducer } from 'react';
import { PolicyDashboardContext } from './PolicyDashboardContext';
import { reducer } from './reducer';
import { DEFAULT_INITIAL_STATE, type PolicyDashboardState, PolicyDashboardActionType as Type } from './types';

function PolicyDashboardContextProvider({ roomId, children }: { roomId: string; children: ReactNode }) {
  const [state, dispatch] = useReducer(reducer, DEFAULT_INITIAL_STATE);
  const query = usePolicyDashboard({ roomId });
  // The whole state serves as the filter, so a field added to the state is handed to useDashboard
  // as well.
  const dashboard = useDashboard({
    query,
    filter: state,
    load: query.getPolicyDashboard,
    loadMore: query.fetchMore,
    roomId,
  });
  // React keeps dispatch stable, so the setters need no dependencies and keep their identity
  // between renders.
  const setters = useMemo(
    () => ({
      onSetCompleteness: (completeness: PolicyDashboardState['completeness']) =>
        dispatch({ type: Type.setCompleteness, completeness }),
      onSetSearchValue: (searchValue: string) => dispatch({ type: Type.setSearchValue, searchValue }),
    }),
    [],
  );
  const { users = [], progress } = query.data;
  // Progress is remembered per room, while users are taken straight from the query's current data.
  const value = {
    ...state,
    ...setters,
    roomId,
    dashboard,
    users,
    progress: useLastKnown(progress, roomId),
  };
  return <PolicyDashboardContext value={value}>{children}</PolicyDashboardContext>;
}

export const withPolicyDashboardContextProvider = withRoomContext(PolicyDashboardContextProvider);
