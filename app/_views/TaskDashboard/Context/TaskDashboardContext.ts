/*
 * Defines the context through which the parts of the task dashboard share their filters, the
 * entries and the handlers that change them. Its value extends the filter state, so a component
 * reads a filter and its handler from the same object.
 */
import type { Dashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import type { TeamUser } from 'app/graphql/hooks/dashboards/query/useMyTeamUsers';
import type { TaskPost } from 'app/graphql/hooks/dashboards/query/useTaskPages';
import { createContext, useContext } from 'react';
import type { TaskDashboardState, TaskSortType, TaskToggleType } from './types';

export interface TaskDashboardContextValue extends TaskDashboardState {
  dashboard: Dashboard;
  /**
   * Holds team members as well as tasks, so a reader must check each entry before using fields of
   * one kind.
   */
  data: readonly (TaskPost | TeamUser)[];
  onSetTaskType: (type: TaskToggleType) => void;
  onSetStatus: (status: string) => void;
  onSetPriority: (priority: string) => void;
  onSetSort: (sort: TaskSortType) => void;
  onSearchValue: (text: string) => void;
  onFieldsChange: (fields: TaskDashboardState['selectedFields']) => void;
  onSearchValuesChange: (values: TaskDashboardState['searchValues']) => void;
}

/**
 * Null stands for a missing provider, which the hook below turns into an error that names the
 * cause.
 */
export const TaskDashboardContext = createContext<TaskDashboardContextValue | null>(null);

export function useTaskDashboardContext() {
  const value = useContext(TaskDashboardContext);
  if (!value) throw new Error('useTaskDashboardContext needs the TaskDashboardContextProvider');
  return value;
}
