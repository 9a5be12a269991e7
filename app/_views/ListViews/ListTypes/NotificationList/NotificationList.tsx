/*
 * Shows the member's priority notifications, either all of them or the unread ones. The query
 * result goes through useListInPanel, which returns the refresh function, the view handler for the
 * rows and the props of the list's end. A refresh can come from the label above the rows, from the
 * mount of a cached list or from the parent's flags.
 */
import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { LongList } from 'app/_components/LongList';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { NotificationItem } from 'app/_views/ListViews/ListItems/Notification/NotificationItem';
import { ListEnd } from 'app/_views/ListViews/ListTypes/ListEnd';
import { UpdatedListLabel } from 'app/_views/ListViews/ListTypes/UpdatedListLabel';
import { useListInPanel } from 'app/_views/ListViews/ListTypes/useListInPanel';
import { useRefreshOn } from 'app/graphql/client/useRefreshOn';
import {
  NotificationListType,
  useNotificationList,
} from 'app/graphql/hooks/notifications/query/useNotificationList';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useRouteParams } from 'app/navigation/routeParams';
import { useState } from 'react';

interface NotificationListProps {
  showOnlyUnread: boolean;
  /** Loads new notifications whenever this value, or one of these values, becomes true. */
  shouldRefetch?: boolean | readonly boolean[];
}

export function NotificationList({ showOnlyUnread, shouldRefetch = false }: NotificationListProps) {
  const list = useNotificationList({ type: NotificationListType.priority, showUnread: showOnlyUnread });
  const { loading, error, notificationList, refetch } = list;
  const count = notificationList?.length ?? 0;
  // Differs by filter, as in notifications-true and notifications-false. It is also the key of
  // LongList, so switching the filter mounts a new list instead of reusing the state of the other
  // one.
  const name = `notifications-${showOnlyUnread}`;
  const { bringUpToDate, onView, end } = useListInPanel({
    ...list,
    name,
    items: notificationList ?? [],
  });
  // Refreshes a cached list on mount, since it gets no live events while it isn't shown.
  const [isSeenAgain] = useState(notificationList !== undefined);
  // Since concat takes a single value or an array, both forms of shouldRefetch end up in one flat
  // list: [true] with [false, true] gives [true, false, true].
  useRefreshOn(bringUpToDate, [isSeenAgain].concat(shouldRefetch));
  // Without a postId in the URL this is NaN, which equals no id, so no row counts as selected.
  const selectedId = Number(useRouteParams().postId);
  const label = useTranslate({ id: 'notifications' });

  // The missing list is checked before the error, so a failed refresh doesn't replace rows that
  // are already loaded. An empty array passes this check and leads to NoItemsInList.
  if (!notificationList) {
    return error ? (
      <FailedLoad error={error} onRetry={refetch} />
    ) : (
      <Loader isRelative size={40} text="Loading notifications..." />
    );
  }
  return (
    <>
      <UpdatedListLabel type="notifications" refetch={bringUpToDate} loading={loading} />
      {count > 0 ? (
        <LongList
          key={name}
          name={name}
          label={label}
          items={notificationList}
          selectedId={selectedId}
          onView={onView}
        >
          {(notification) => <NotificationItem {...notification} />}
        </LongList>
      ) : (
        <NoItemsInList />
      )}
      <ListEnd {...end} />
    </>
  );
}
