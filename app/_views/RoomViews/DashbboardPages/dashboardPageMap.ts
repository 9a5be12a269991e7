import { ComingPage } from 'app/navigation/ComingPage';
import { type ComponentType, lazy } from 'react';
import { DashboardPageType } from './DashboardPageType';

/** The pages of a room by the names that the platform gives them. */
export const dashboardPageMap: Partial<Record<string, ComponentType>> = {
  [DashboardPageType.details]: lazy(() => import('./Pages/Details')),
  [DashboardPageType.analytics]: ComingPage,
  [DashboardPageType.events]: ComingPage,
  [DashboardPageType.helpdesk]: ComingPage,
  [DashboardPageType.policy]: ComingPage,
  [DashboardPageType.tasks]: ComingPage,
  [DashboardPageType.training]: ComingPage,
};
