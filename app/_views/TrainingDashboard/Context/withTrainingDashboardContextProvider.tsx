/*
 * Holds the view and filters of the training dashboard in a reducer, queries the selected view and
 * shares the result through context. A setter dispatches, the new state gives a new query type or
 * filter for useDashboard, and the returned data is sorted into courses or learners.
 */
import { useDashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import { useLastKnown } from 'app/_components/SharedDashboardComponents/useLastKnown';
import { withDialogsInside } from 'app/_components/SharedDashboardComponents/withDialogsInside';
import {
  type Dashboards,
  useTrainingDashboard,
} from 'app/graphql/hooks/dashboards/query/useTrainingDashboard';
import { type ReactNode, useMemo, useReducer } from 'react';
import { reducer } from './reducer';
import { TrainingDashboardContext, type TrainingDashboardContextValue } from './TrainingDashboardContext';
import {
  DEFAULT_INITIAL_STATE,
  TrainingDashboardStatusType,
  TrainingDashboardViewType,
  TrainingDashboardActionType as Type,
} from './types';

/**
 * Leaves the callbacks alone, so the compiler demands an implementation of each one below.
 */
type Setters = Omit<
  TrainingDashboardContextValue,
  'courses' | 'dashboard' | 'learners' | 'progress' | keyof typeof DEFAULT_INITIAL_STATE
>;

function TrainingDashboardContextProvider({ children }: { children: ReactNode }) {
  const [state, dispatch] = useReducer(reducer, DEFAULT_INITIAL_STATE);
  const { viewType, statusType, searchValue, searchValues } = state;
  // Starts with an ampersand because it is appended to the encoded search values: { city: 'Oslo' }
  // with 'incomplete' gives city=Oslo&filter=incomplete. The status 'all' is not sent as a filter
  // value.
  const status = statusType === TrainingDashboardStatusType.all ? '' : `&filter=${statusType}`;
  // This policy skips cached results, so the counts come from the server.
  const query = useTrainingDashboard({ type: viewType, fetchPolicy: 'network-only' });
  const dashboard = useDashboard({
    query,
    filter: { searchValue, filterString: `${new URLSearchParams(searchValues)}${status}` },
    load: query.getTrainingDashboard,
    loadMore: query.fetchMore,
  });
  // The callbacks close over nothing but dispatch, which React keeps stable, so they are created
  // once.
  const setters = useMemo<Setters>(
    () => ({
      onSetView: (view) => dispatch({ type: Type.setViewType, viewType: view }),
      onSetStatus: (next) => dispatch({ type: Type.setStatusType, statusType: next }),
      onKeywordChange: (text) => dispatch({ type: Type.setSearchValue, searchValue: text }),
      onFieldsChange: (selectedFields) => dispatch({ type: Type.setFields, selectedFields }),
      onSearchValuesChange: (values) => dispatch({ type: Type.setFieldSearchValues, searchValues: values }),
    }),
    [],
  );
  const value = {
    ...state,
    ...setters,
    dashboard,
    ...rowsOf(viewType, query.data),
    progress: useLastKnown(query.data?.progress),
  };
  return <TrainingDashboardContext value={value}>{children}</TrainingDashboardContext>;
}

/**
 * Puts the items under the name of the selected view and gives the other an empty array, as both
 * are while data is undefined. The compiler can't tell from the view which items it has, hence the
 * casts. They rely on the caller passing the same view here as to the query.
 */
function rowsOf(view: TrainingDashboardViewType, data: Dashboards['courses' | 'learners'] | undefined) {
  const isOf = (type: TrainingDashboardViewType) => view === type;
  return {
    courses: isOf(TrainingDashboardViewType.courses)
      ? ((data?.items ?? []) as Dashboards['courses']['items'])
      : [],
    learners: isOf(TrainingDashboardViewType.learners)
      ? ((data?.items ?? []) as Dashboards['learners']['items'])
      : [],
  };
}

export const withTrainingDashboardContextProvider = withDialogsInside(TrainingDashboardContextProvider);
