/*
 * Shares the dashboard, its data, the current selections and their setters with the analytics
 * sections.
 */
import type { Dashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import type { AnalyticsDashboardData } from 'app/graphql/hooks/dashboards/query/useAnalyticsDashboard';
import { createContext, useContext } from 'react';
import type { AnalyticsState, EngagementMethodType, PageViewType, UserPageViewType } from './types';

interface AnalyticsContextValue {
  dashboard: Dashboard;
  /** The figures of the month. Each section shows the part that its toggle selects. */
  data: AnalyticsDashboardData;
  state: AnalyticsState;
  onSetDate: (date: string) => void;
  onSetPageView: (type: PageViewType) => void;
  /**
   * Separate from onSetPageView despite the same type, as the state keeps pageView and
   * viewsByBrowser apart.
   */
  onSetViewByBrowser: (type: PageViewType) => void;
  onSetUserPageView: (type: UserPageViewType) => void;
  onSetEngagementMethod: (type: EngagementMethodType) => void;
}

/**
 * Null stands for a missing provider, which lets useAnalyticsContext throw a clear error and
 * return a non-null value.
 */
export const AnalyticsContext = createContext<AnalyticsContextValue | null>(null);

export function useAnalyticsContext() {
  const value = useContext(AnalyticsContext);
  if (!value) throw new Error('useAnalyticsContext needs the AnalyticsContextProvider');
  return value;
}
