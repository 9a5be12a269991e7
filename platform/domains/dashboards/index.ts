/*
 * Gathers the dashboard queries into one domain and adds a subscription that tells clients when to
 * refresh. It carries no data, only a signal that a room's list changed.
 */
import type { Context } from '../../context';
import type { Domain } from '../../domain';
import { roomListChanged } from '../posts/events';
import { requireRoom, visibleRoom } from '../rooms/rights';
import { getAnalyticsDashboard } from './analytics';
import { getAppAnalytics } from './appAnalytics';
import { getHelpDeskDashboard } from './helpDesk';
import { policyQueries } from './policies';
import { taskQueries } from './taskQueries';
import { trainingQueries } from './training';

export const dashboards: Domain = {
  queries: {
    ...taskQueries,
    ...trainingQueries,
    ...policyQueries,
    getAnalyticsDashboard,
    getAppAnalytics,
    getHelpDeskDashboard,
  },
  subscriptions: {
    dashboardSubscription: ({ roomId }: { roomId: number }, context: Context) => {
      // A room id of 0 skips this check and watches all rooms the viewer can see.
      if (roomId) requireRoom(context, roomId);
      const concerns = (changedId: number) =>
        roomId ? changedId === roomId : visibleRoom(context, changedId) !== undefined;
      // Turns false into undefined, so the listener returns either true or nothing, and visibility
      // is judged anew for each change.
      return context.events.listen(roomListChanged, (change) => concerns(change.roomId) || undefined);
    },
  },
};
