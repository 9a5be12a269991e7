/*
 * Keeps the choices of the analytics page in a reducer, loads a room's figures and hands both to
 * the page through AnalyticsContext. A setter dispatches an action, and the new state comes back
 * down in the context value. The date alone is passed on as the filter for loading; the other
 * choices pick a part of the figures that are already there.
 */
import { useDashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import { withRoomContext } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/withRoomContext';
import {
  type AnalyticsDashboardData,
  useAnalyticsDashboard,
} from 'app/graphql/hooks/dashboards/query/useAnalyticsDashboard';
import { type ReactNode, useMemo, useReducer } from 'react';
import { AnalyticsContext } from './AnalyticsContext';
import { reducer } from './reducer';
import { type AnalyticsState, DEFAULT_INITIAL_STATE, AnalyticsActionType as Type } from './types';

/**
 * One shared object, so data keeps its identity across renders while the query has no result.
 */
const NOTHING: AnalyticsDashboardData = {};

function AnalyticsContextProvider({ roomId, children }: { roomId: string; children: ReactNode }) {
  // The third argument is a function here: React calls it once, on mount, to build the first
  // state.
  const [state, dispatch] = useReducer(reducer, undefined, DEFAULT_INITIAL_STATE);
  const query = useAnalyticsDashboard({ roomId });
  const dashboard = useDashboard({
    query,
    filter: state.date,
    load: query.getAnalyticsDashboard,
    roomId,
    isLive: false,
  });
  // dispatch never changes, so the empty dependency list is right and the setters stay the same
  // functions.
  const setters = useMemo(
    () => ({
      onSetDate: (date: string) => dispatch({ type: Type.setDate, date }),
      onSetPageView: (pageView: AnalyticsState['pageView']) => dispatch({ type: Type.setPageView, pageView }),
      onSetViewByBrowser: (viewsByBrowser: AnalyticsState['viewsByBrowser']) =>
        dispatch({ type: Type.setViewsByBrowser, viewsByBrowser }),
      onSetUserPageView: (userPageView: AnalyticsState['userPageView']) =>
        dispatch({ type: Type.setUserPageView, userPageView }),
      onSetEngagementMethod: (engagementMethod: AnalyticsState['engagementMethod']) =>
        dispatch({ type: Type.setEngagementMethod, engagementMethod }),
    }),
    [],
  );
  return (
    <AnalyticsContext value={{ ...setters, dashboard, data: query.data ?? NOTHING, state }}>
      {children}
    </AnalyticsContext>
  );
}

export const withAnalyticsContext = withRoomContext(AnalyticsContextProvider);
