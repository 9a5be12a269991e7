/*
 * Pairs each action type with the filter it sets. The provider's actions carry the new value under
 * the same field name.
 */
import { fieldReducer } from 'app/_components/SharedDashboardComponents/fieldReducer';
import { type RoomTaskDashboardState, RoomTaskDashboardActionType as Type } from './types';

export const reducer = fieldReducer<RoomTaskDashboardState, Type>({
  [Type.setTaskType]: 'taskToggleType',
  [Type.setStatus]: 'status',
  [Type.setPriority]: 'priority',
  [Type.setFolder]: 'folder',
  [Type.setSort]: 'sort',
  [Type.setSearchValue]: 'searchValue',
});
