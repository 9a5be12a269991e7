/*
 * Joins the feed and unread-count resolvers into one domain and adds subscriptions that pass an
 * event from the shared bus on only to the viewers it concerns.
 */
import type { Context } from '../../context';
import type { Domain } from '../../domain';
import { getNotificationList } from './feed';
import { popupNotification } from './notify';
import { notificationsAdded, notificationsRead } from './signals';
import { unreadCountQueries, unreadCountSubscriptions } from './unreadCounts';

export const notifications: Domain = {
  queries: { ...unreadCountQueries, getNotificationList },
  subscriptions: {
    ...unreadCountSubscriptions,
    // A listener skips an event by returning undefined, so `|| undefined` keeps a false comparison
    // from being sent as a value.
    notificationListHasBeenRead: (_: unknown, { viewer, events }: Context) =>
      events.listen(notificationsRead, ({ memberId }) => memberId === viewer.id || undefined),
    notificationListHasNewPost: (_: unknown, { viewer, events }: Context) =>
      events.listen(notificationsAdded, ({ memberIds }) => memberIds.includes(viewer.id) || undefined),
    notifyUser: (_: unknown, { viewer, events }: Context) =>
      events.listen(popupNotification, ({ memberIds, notice }) =>
        memberIds.has(viewer.id) ? notice : undefined,
      ),
  },
};
