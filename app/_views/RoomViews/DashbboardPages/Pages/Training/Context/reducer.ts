/*
 * Pairs each action type with the field it sets. The provider's actions use that field's name for
 * the value.
 */
import { fieldReducer } from 'app/_components/SharedDashboardComponents/fieldReducer';
import { type TrainingState, TrainingActionType as Type } from './types';

export const reducer = fieldReducer<TrainingState, Type>({
  [Type.updateSearchValue]: 'searchValue',
  [Type.setFilterType]: 'filterType',
  [Type.onUpdateFields]: 'selectedFields',
  [Type.onUpdateSearchValues]: 'searchValues',
});
