import { useApolloClient } from '@apollo/client/react';
import { refetchQuietly } from 'app/graphql/client/refetchQuietly';
import { useAllUnreadNotificationCounts } from 'app/graphql/hooks/notifications/UnreadNotificationsContext';
import { GET_POST_COMMENTS } from 'app/graphql/hooks/posts/query/getPostComments';
import { throttle } from 'es-toolkit';
import { useEffect, useMemo, useRef } from 'react';

/** In milliseconds. A thread of 1,000 comments is half a megabyte, so it isn't refetched for each new one. */
const PAUSE = 5000;

/**
 * Marks notifications about the open post as read. The server does so whenever the comments are fetched, so a new
 * notification refetches them, in a hidden page once it has the focus.
 */
export function useMarkCommentsRead(postId: number, newestComment: object | undefined) {
  const client = useApolloClient();
  const unread = useAllUnreadNotificationCounts()?.unreadCounts.znf;
  const known = useRef({ unread, lowest: unread, newestComment });
  const hasNewNotifications = useRef(false);
  /** Until this time, the unread count may include notifications that were just read. */
  const staleUntil = useRef(0);
  const refetch = useMemo(
    () =>
      throttle(async () => {
        staleUntil.current = Number.POSITIVE_INFINITY;
        await refetchQuietly(client, { query: GET_POST_COMMENTS, variables: { postId } });
        staleUntil.current = performance.now() + PAUSE;
      }, PAUSE),
    [client, postId],
  );
  // A member who leaves during the pause has seen the last comments, too.
  useEffect(() => refetch.flush, [refetch]);
  useEffect(() => {
    if (unread === undefined) return;
    const before = known.current;
    const lowest = Math.min(before.lowest ?? unread, unread);
    known.current = { unread, lowest, newestComment };
    const hasRisen = unread > (before.unread ?? unread);
    // If a comment arrives while another one is marked as read, the count doesn't change.
    const cameMeanwhile = newestComment !== before.newestComment && performance.now() < staleUntil.current;
    hasNewNotifications.current =
      unread > lowest && (hasNewNotifications.current || hasRisen || cameMeanwhile);
    const read = () => {
      if (!hasNewNotifications.current || !document.hasFocus()) return;
      hasNewNotifications.current = false;
      void refetch();
    };
    read();
    window.addEventListener('focus', read);
    return () => window.removeEventListener('focus', read);
  }, [refetch, unread, newestComment]);
}
