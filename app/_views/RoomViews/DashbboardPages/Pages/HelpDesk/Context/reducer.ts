/*
 * Stores the daysBack of a setDaysBack action in the state field of that name.
 */
import { fieldReducer } from 'app/_components/SharedDashboardComponents/fieldReducer';
import { type HelpDeskState, HelpDeskActionType as Type } from './types';

export const reducer = fieldReducer<HelpDeskState, Type>({ [Type.setDaysBack]: 'daysBack' });
