/*
 * Defines what the task page's provider shares with its components: the current filters and their
 * setters, the loaded tasks and the filter options. Components read it through the hook, which
 * throws outside the provider, so they never have to handle null.
 */
import type { Dashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import type { useRoomTaskDashboard } from 'app/graphql/hooks/dashboards/query/useRoomTaskDashboard';
import type { useTaskDashboardInfo } from 'app/graphql/hooks/dashboards/query/useTaskDashboardInfo';
import { createContext, useContext } from 'react';
import type { RoomTaskDashboardState } from './types';

type Tasks = ReturnType<typeof useRoomTaskDashboard>['data'];

interface RoomTaskDashboardContextValue extends RoomTaskDashboardState {
  dashboard: Dashboard;
  posts: Tasks['posts'];
  /**
   * The progress of all tasks of the selected toggle, regardless of the other filters. Undefined until it has loaded.
   */
  progress?: Tasks['progress'];
  /**
   * The whole result of the options query rather than its data alone, since Filters also passes it
   * to DashboardContent as a dashboard.
   */
  filterOptions: ReturnType<typeof useTaskDashboardInfo>;
  onSetTaskType: (type: RoomTaskDashboardState['taskToggleType']) => void;
  onSetStatus: (status: string) => void;
  onSetPriority: (priority: string) => void;
  onSetFolder: (folder: string) => void;
  onSetSort: (sort: string) => void;
  onSearchValue: (text: string) => void;
}

/**
 * Null stands for a missing provider and is never a valid value.
 */
export const RoomTaskDashboardContext = createContext<RoomTaskDashboardContextValue | null>(null);

export function useRoomTaskDashboardContext() {
  const value = useContext(RoomTaskDashboardContext);
  if (!value) throw new Error('useRoomTaskDashboardContext needs the RoomTaskDashboardContextProvider');
  return value;
}
