import { preloadable } from 'app/_helpers/preloadable';
import type { ComponentType } from 'react';
import { DashboardPageType } from './DashboardPageType';
import Details from './Pages/Details';
import Events from './Pages/Events';

/**
 * The dashboard pages by the names that the server uses. The details are bundled with the room, so that they render
 * at once.
 */
export const dashboardPageMap: Partial<Record<string, ComponentType>> = {
  [DashboardPageType.details]: Details,
  [DashboardPageType.analytics]: preloadable(() => import('./Pages/Analytics')),
  [DashboardPageType.events]: Events,
  [DashboardPageType.helpdesk]: preloadable(() => import('./Pages/HelpDesk')),
  [DashboardPageType.policy]: preloadable(() => import('./Pages/Policy')),
  [DashboardPageType.tasks]: preloadable(() => import('./Pages/Tasks/RoomTaskDashboard')),
  [DashboardPageType.training]: preloadable(() => import('./Pages/Training')),
};
