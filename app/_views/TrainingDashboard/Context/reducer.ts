/*
 * Maps each action type to the state field that it sets. The provider's actions carry the new
 * value under that field's name.
 */
import { fieldReducer } from 'app/_components/SharedDashboardComponents/fieldReducer';
import { type TrainingDashboardState, TrainingDashboardActionType as Type } from './types';

export const reducer = fieldReducer<TrainingDashboardState, Type>({
  [Type.setViewType]: 'viewType',
  [Type.setStatusType]: 'statusType',
  [Type.setSearchValue]: 'searchValue',
  [Type.setFields]: 'selectedFields',
  [Type.setFieldSearchValues]: 'searchValues',
});
