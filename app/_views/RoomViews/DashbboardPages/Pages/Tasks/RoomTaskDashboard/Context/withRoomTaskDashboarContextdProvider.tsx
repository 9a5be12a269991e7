/*
 * Holds the task page's filters and runs two queries, one for the tasks and one for the filter
 * options. A setter dispatches to the reducer, filterStringOf turns the new state into a query
 * string, and useDashboard receives that as its filter. Tasks, progress, options and setters then
 * reach the components through the context.
 */
import { useDashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import { useLastKnown } from 'app/_components/SharedDashboardComponents/useLastKnown';
import { useErrorToast } from 'app/_components/ToastNotifications/useErrorToast';
import { withRoomContext } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/withRoomContext';
import { useRoomTaskDashboard } from 'app/graphql/hooks/dashboards/query/useRoomTaskDashboard';
import { useTaskDashboardInfo } from 'app/graphql/hooks/dashboards/query/useTaskDashboardInfo';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { type ReactNode, useMemo, useReducer, useState } from 'react';
import { filterStringOf } from './filterString';
import { RoomTaskDashboardContext } from './RoomTaskDashboardContext';
import { reducer } from './reducer';
import {
  DEFAULT_INITIAL_STATE,
  type RoomTaskDashboardState,
  RoomTaskDashboardActionType as Type,
} from './types';

function RoomTaskDashboardContextProvider({ roomId, children }: { roomId: string; children: ReactNode }) {
  const [state, dispatch] = useReducer(reducer, DEFAULT_INITIAL_STATE);
  // Only the folder is reset for another room, since it belongs to one room. The other filters are kept.
  const [room, setRoom] = useState(roomId);
  // Setting state while rendering makes React run this component again before its children, so
  // they don't see the old folder with the new room. Storing the room ends the repetition, since
  // the next run finds both ids equal.
  if (room !== roomId) {
    setRoom(roomId);
    dispatch({ type: Type.setFolder, folder: 'all' });
  }
  const userId = useUser().data?.id;
  const query = useRoomTaskDashboard({ roomId });
  const dashboard = useDashboard({
    query,
    filter: filterStringOf(state, userId),
    load: query.getRoomTaskDashboard,
    loadMore: query.fetchMoreTasks,
    roomId,
  });
  const filterOptions = useTaskDashboardInfo({ roomId });
  useErrorToast(filterOptions.error);

  // React keeps dispatch stable, so the setters can be created once.
  const setters = useMemo(
    () => ({
      onSetTaskType: (taskToggleType: RoomTaskDashboardState['taskToggleType']) =>
        dispatch({ type: Type.setTaskType, taskToggleType }),
      onSetStatus: (status: string) => dispatch({ type: Type.setStatus, status }),
      onSetPriority: (priority: string) => dispatch({ type: Type.setPriority, priority }),
      onSetFolder: (folder: string) => dispatch({ type: Type.setFolder, folder }),
      onSetSort: (sort: string) => dispatch({ type: Type.setSort, sort }),
      onSearchValue: (searchValue: string) => dispatch({ type: Type.setSearchValue, searchValue }),
    }),
    [],
  );
  const { posts, progress } = query.data;
  // Progress differs between the two toggles, so the key holds both: room 'r1' gives 'r1 mine',
  // then 'r1 all'. It is passed on just while the dashboard is known, and is undefined otherwise.
  const value = {
    ...state,
    ...setters,
    dashboard,
    posts,
    progress: useLastKnown(dashboard.isKnown ? progress : undefined, `${roomId} ${state.taskToggleType}`),
    filterOptions,
  };
  return <RoomTaskDashboardContext value={value}>{children}</RoomTaskDashboardContext>;
}

export const withRoomTaskDashboarContextdProvider = withRoomContext(RoomTaskDashboardContextProvider);
