import type { Dashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import type { useRoomTaskDashboard } from 'app/graphql/hooks/dashboards/query/useRoomTaskDashboard';
import type { useTaskDashboardInfo } from 'app/graphql/hooks/dashboards/query/useTaskDashboardInfo';
import { createContext, useContext } from 'react';
import type { RoomTaskDashboardState } from './types';

type Tasks = ReturnType<typeof useRoomTaskDashboard>['data'];

interface RoomTaskDashboardContextValue extends RoomTaskDashboardState {
  dashboard: Dashboard;
  posts: Tasks['posts'];
  /** Of all tasks that the toggle names, whatever they are filtered by; left out until it's known. */
  progress?: Tasks['progress'];
  /** What the filters offer. */
  filterOptions: ReturnType<typeof useTaskDashboardInfo>;
  onSetTaskType: (type: RoomTaskDashboardState['taskToggleType']) => void;
  onSetStatus: (status: string) => void;
  onSetPriority: (priority: string) => void;
  onSetFolder: (folder: string) => void;
  onSetSort: (sort: string) => void;
  onSearchValue: (text: string) => void;
}

export const RoomTaskDashboardContext = createContext<RoomTaskDashboardContextValue | null>(null);

export function useRoomTaskDashboardContext() {
  const value = useContext(RoomTaskDashboardContext);
  if (!value) throw new Error('Only a room’s task page has its context.');
  return value;
}
