/*
 * Builds the reducer of the task dashboard from a table that ties each action type to one field of
 * the state.
 */
import { fieldReducer } from 'app/_components/SharedDashboardComponents/fieldReducer';
import { type TaskDashboardState, TaskDashboardActionType as Type } from './types';

export const reducer = fieldReducer<TaskDashboardState, Type>({
  [Type.setTaskType]: 'taskToggleType',
  [Type.setStatus]: 'status',
  [Type.setPriority]: 'priority',
  [Type.setSort]: 'sort',
  [Type.setSearchValue]: 'searchValue',
  [Type.onUpdateFields]: 'selectedFields',
  [Type.onSearchValuesChange]: 'searchValues',
});
