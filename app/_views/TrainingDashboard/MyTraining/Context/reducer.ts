/*
 * Maps both action types to the state field that their action carries.
 */
import { fieldReducer } from 'app/_components/SharedDashboardComponents/fieldReducer';
import { type MyTrainingState, MyTrainingActionType as Type } from './types';

export const reducer = fieldReducer<MyTrainingState, Type>({
  [Type.setStatusType]: 'statusType',
  [Type.setSearchValue]: 'searchValue',
});
