/*
 * Pairs each action type with the state field it sets. The provider's actions carry the new value
 * under that field's name.
 */
import { fieldReducer } from 'app/_components/SharedDashboardComponents/fieldReducer';
import { type PolicyDashboardState, PolicyDashboardActionType as Type } from './types';

export const reducer = fieldReducer<PolicyDashboardState, Type>({
  [Type.setCompleteness]: 'completeness',
  [Type.setSearchValue]: 'searchValue',
});
