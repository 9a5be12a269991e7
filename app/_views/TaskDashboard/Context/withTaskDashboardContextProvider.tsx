/*
 * Holds the task dashboard's filter state in a reducer and shares it through context, together
 * with the setters and the selected list. A setter dispatches, the state changes, and the next
 * render passes the new toggle and filter string to the list hook.
 */
import { withDialogsInside } from 'app/_components/SharedDashboardComponents/withDialogsInside';
import { type ReactNode, useMemo, useReducer } from 'react';
import { filterStringOf } from './filterString';
import { reducer } from './reducer';
import { TaskDashboardContext, type TaskDashboardContextValue } from './TaskDashboardContext';
import { DEFAULT_INITIAL_STATE, TaskDashboardActionType as Type } from './types';
import { useDashboardByToggleType } from './useDashboardByToggleType';

/**
 * What remains after the state fields, dashboard and data are taken out is the callbacks, so one
 * that is added to the context type but not to the memo below fails to compile.
 */
type Setters = Omit<TaskDashboardContextValue, 'dashboard' | 'data' | keyof typeof DEFAULT_INITIAL_STATE>;

function TaskDashboardContextProvider({ children }: { children: ReactNode }) {
  const [state, dispatch] = useReducer(reducer, DEFAULT_INITIAL_STATE);
  const { taskToggleType } = state;
  const { dashboard, data } = useDashboardByToggleType({
    taskToggleType,
    filterString: filterStringOf(state),
  });
  // React keeps dispatch the same between renders, so the empty dependency list can't go stale and
  // the callbacks keep their identity.
  const setters = useMemo<Setters>(
    () => ({
      onSetTaskType: (type) => dispatch({ type: Type.setTaskType, taskToggleType: type }),
      onSetStatus: (status) => dispatch({ type: Type.setStatus, status }),
      onSetPriority: (priority) => dispatch({ type: Type.setPriority, priority }),
      onSetSort: (sort) => dispatch({ type: Type.setSort, sort }),
      onSearchValue: (searchValue) => dispatch({ type: Type.setSearchValue, searchValue }),
      onFieldsChange: (selectedFields) => dispatch({ type: Type.onUpdateFields, selectedFields }),
      onSearchValuesChange: (searchValues) => dispatch({ type: Type.onSearchValuesChange, searchValues }),
    }),
    [],
  );
  return (
    <TaskDashboardContext value={{ ...state, ...setters, dashboard, data }}>{children}</TaskDashboardContext>
  );
}

export const withTaskDashboardContextProvider = withDialogsInside(TaskDashboardContextProvider);
