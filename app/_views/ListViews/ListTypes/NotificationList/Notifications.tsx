/*
 * Owns the unread filter and shares it between the controls, which change it, and the list, which
 * queries by it. Two subscriptions report new posts and read notifications, and their flags make
 * the list refresh itself.
 */
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { useUpdateSearchParams } from 'app/_helpers/hooks/useUpdateSearchParams';
import { ListPanel } from 'app/_views/ListViews/ListPanel';
import {
  useNotificationListHasBeenRead,
  useNotificationListHasNewPost,
} from 'app/graphql/hooks/notifications/subscriptions';
import { useState } from 'react';
import { useSearchParams } from 'react-router';
import { NotificationList } from './NotificationList';
import { NotificationsUnreadControls } from './NotificationsUnreadControls';

/** The member's notifications with their filter. */
export function Notifications() {
  const [searchParams] = useSearchParams();
  const { update } = useUpdateSearchParams();
  // The URL is read for the first render only. After that the state leads, and the URL is kept in
  // step so that a reload starts with the same filter.
  const [showOnlyUnread, setShowOnlyUnread] = useState(searchParams.get('unread') === '1');
  const { notificationListHasNewPost } = useNotificationListHasNewPost();
  const { notificationListHasBeenRead } = useNotificationListHasBeenRead();

  // Both updates are needed: the state changes the list at once, while the URL alone would have no
  // effect until the next mount.
  const onUnreadChange = (isOn: boolean) => {
    update({ key: 'unread', value: isOn ? '1' : '' });
    setShowOnlyUnread(isOn);
  };
  return (
    <ErrorBoundary>
      <ListPanel>
        <NotificationsUnreadControls onUnreadChange={onUnreadChange} showOnlyUnread={showOnlyUnread} />
        <NotificationList
          showOnlyUnread={showOnlyUnread}
          shouldRefetch={[notificationListHasNewPost, notificationListHasBeenRead]}
        />
      </ListPanel>
    </ErrorBoundary>
  );
}
