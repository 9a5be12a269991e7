/*
 * Maps each analytics action type to the state field that it sets, and leaves building the reducer
 * to fieldReducer.
 */
import { fieldReducer } from 'app/_components/SharedDashboardComponents/fieldReducer';
import { type AnalyticsState, AnalyticsActionType as Type } from './types';

export const reducer = fieldReducer<AnalyticsState, Type>({
  [Type.setDate]: 'date',
  [Type.setPageView]: 'pageView',
  [Type.setViewsByBrowser]: 'viewsByBrowser',
  [Type.setUserPageView]: 'userPageView',
  [Type.setEngagementMethod]: 'engagementMethod',
});
