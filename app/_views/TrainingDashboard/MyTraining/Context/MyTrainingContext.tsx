/*
 * Holds the member's status and search filters in a reducer, loads their courses with them and
 * shares both results and setters through context. A setter dispatches, and the changed state
 * reaches useDashboard as a new filter.
 */
import { type Dashboard, useDashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import { useLastKnown } from 'app/_components/SharedDashboardComponents/useLastKnown';
import { withDialogsInside } from 'app/_components/SharedDashboardComponents/withDialogsInside';
import {
  type Dashboards,
  TrainingDashboardType,
  useTrainingDashboard,
} from 'app/graphql/hooks/dashboards/query/useTrainingDashboard';
import { createContext, type ReactNode, useContext, useMemo, useReducer } from 'react';
import { reducer } from './reducer';
import { DEFAULT_INITIAL_STATE, type MyTrainingState, MyTrainingActionType as Type } from './types';

/**
 * The filter state itself is not shared, just the callbacks that change it.
 */
interface MyTrainingContextValue {
  dashboard: Dashboard;
  courses: Dashboards['myTraining']['items'];
  /** Undefined until it has loaded. */
  progress?: Dashboards['myTraining']['progress'];
  onSetStatusType: (statusType: MyTrainingState['statusType']) => void;
  onSearchValue: (text: string) => void;
}

/**
 * Not exported, so other modules reach it through the hook and the wrapper below.
 */
const MyTrainingContext = createContext<MyTrainingContextValue | null>(null);

export function useMyTrainingContext() {
  const value = useContext(MyTrainingContext);
  // A component outside the provider fails here with a clear message and not later on a null
  // value.
  if (!value) throw new Error('useMyTrainingContext needs the MyTrainingContextProvider');
  return value;
}

function MyTrainingContextProvider({ children }: { children: ReactNode }) {
  const [{ statusType, searchValue }, dispatch] = useReducer(reducer, DEFAULT_INITIAL_STATE);
  const query = useTrainingDashboard({
    type: TrainingDashboardType.myTraining,
    fetchPolicy: 'network-only',
  });
  // The status is sent in each case: the initial state gives filter=all. The dashboard for
  // managers leaves 'all' out.
  const dashboard = useDashboard({
    query,
    filter: { searchValue, filterString: `filter=${statusType}` },
    load: query.getTrainingDashboard,
    loadMore: query.fetchMore,
  });
  // Depends on nothing but the stable dispatch, so the callbacks keep their identity between
  // renders.
  const setters = useMemo(
    () => ({
      onSetStatusType: (status: MyTrainingState['statusType']) =>
        dispatch({ type: Type.setStatusType, statusType: status }),
      onSearchValue: (text: string) => dispatch({ type: Type.setSearchValue, searchValue: text }),
    }),
    [],
  );
  const courses = query.data?.items ?? [];
  // Passed through useLastKnown separately, whereas courses follow the current data and are empty
  // without it.
  const progress = useLastKnown(query.data?.progress);
  return (
    <MyTrainingContext value={{ ...setters, dashboard, courses, progress }}>{children}</MyTrainingContext>
  );
}

export const withMyTrainingContextProvider = withDialogsInside(MyTrainingContextProvider);
