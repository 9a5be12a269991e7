/*
 * Holds the course page's filters and loads its learners. A setter dispatches to the reducer, then
 * the search text and a string built from the other filters go to useDashboard together. The
 * learners and progress that come back reach the components through the context.
 */
import { useDashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import { useLastKnown } from 'app/_components/SharedDashboardComponents/useLastKnown';
import { withRoomContext } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/withRoomContext';
import {
  TrainingDashboardType,
  useTrainingDashboard,
} from 'app/graphql/hooks/dashboards/query/useTrainingDashboard';
import { type ReactNode, useMemo, useReducer } from 'react';
import { reducer } from './reducer';
import { TrainingContext, type TrainingContextValue } from './TrainingContext';
import {
  DEFAULT_INITIAL_STATE,
  FilterTypeMap,
  type TrainingState,
  TrainingActionType as Type,
} from './types';

/**
 * Taken from the context's type, so the setters below get their parameter types from it and can't
 * drift apart from it.
 */
type Setters = Pick<
  TrainingContextValue,
  'onFieldsChange' | 'onKeywordChange' | 'onSearchValuesChange' | 'onSetType'
>;

/**
 * One shared array, so that learners keeps its identity between renders while there is no data.
 */
const NOBODY: TrainingContextValue['learners'] = [];

function TrainingContextProvider({ roomId, children }: { roomId: string; children: ReactNode }) {
  const [state, dispatch] = useReducer(reducer, DEFAULT_INITIAL_STATE);
  const query = useTrainingDashboard({ type: TrainingDashboardType.room, roomId });
  const dashboard = useDashboard({
    query,
    filter: { searchValue: state.searchValue, filterString: filterStringOf(state) },
    load: query.getTrainingDashboard,
    loadMore: query.fetchMore,
    roomId,
  });
  // React keeps dispatch stable, so no dependencies are needed.
  const setters = useMemo<Setters>(
    () => ({
      onSetType: (filterType) => dispatch({ type: Type.setFilterType, filterType }),
      onKeywordChange: (searchValue) => dispatch({ type: Type.updateSearchValue, searchValue }),
      onFieldsChange: (selectedFields) => dispatch({ type: Type.onUpdateFields, selectedFields }),
      onSearchValuesChange: (searchValues) => dispatch({ type: Type.onUpdateSearchValues, searchValues }),
    }),
    [],
  );
  const value = {
    ...state,
    ...setters,
    roomId,
    dashboard,
    learners: query.data?.items ?? NOBODY,
    progress: useLastKnown(query.data?.progress, roomId),
  };
  return <TrainingContext value={value}>{children}</TrainingContext>;
}

/**
 * Appends the completeness filter to the profile field values. The values { city: 'Oslo' } with
 * the type 'complete' give city=Oslo&filter=complete. An empty mapped value appends nothing.
 */
function filterStringOf({ searchValues, filterType }: TrainingState) {
  const filter = FilterTypeMap[filterType];
  return `${new URLSearchParams(searchValues)}${filter && `&filter=${filter}`}`;
}

export const withTrainingContextProvider = withRoomContext(TrainingContextProvider);
