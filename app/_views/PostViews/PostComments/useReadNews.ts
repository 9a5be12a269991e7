import { useApolloClient } from '@apollo/client/react';
import { renew } from 'app/graphql/client/renew';
import { useAllUnreadNotificationCounts } from 'app/graphql/hooks/notifications/UnreadNotificationsContext';
import { GET_POST_COMMENTS } from 'app/graphql/hooks/posts/query/getPostComments';
import { throttle } from 'es-toolkit';
import { useEffect, useMemo, useRef } from 'react';

/** A thread of 1,000 comments is half a megabyte, so it isn't fetched for each new one. */
const PAUSE = 5000;

/**
 * What the member is notified of may concern the post that they have before them. Whoever fetches its comments has read
 * that, so they are fetched again; on a page that nobody looks at, once somebody does.
 */
export function useReadNews(postId: number, newestComment: object | undefined) {
  const client = useApolloClient();
  const unread = useAllUnreadNotificationCounts()?.unreadCounts.znf;
  const known = useRef({ unread, lowest: unread, newestComment });
  const hasNews = useRef(false);
  /** Until then, the count may still include what has just been read. */
  const staleUntil = useRef(0);
  const refetch = useMemo(
    () =>
      throttle(async () => {
        staleUntil.current = Number.POSITIVE_INFINITY;
        await renew(client, { query: GET_POST_COMMENTS, variables: { postId } });
        staleUntil.current = performance.now() + PAUSE;
      }, PAUSE),
    [client, postId],
  );
  // Whoever leaves during the pause has seen the last comments, too.
  useEffect(() => refetch.flush, [refetch]);
  useEffect(() => {
    if (unread === undefined) return;
    const before = known.current;
    const lowest = Math.min(before.lowest ?? unread, unread);
    known.current = { unread, lowest, newestComment };
    const hasRisen = unread > (before.unread ?? unread);
    // A comment that comes while another is being read leaves the count as it is.
    const cameMeanwhile = newestComment !== before.newestComment && performance.now() < staleUntil.current;
    hasNews.current = unread > lowest && (hasNews.current || hasRisen || cameMeanwhile);
    const read = () => {
      if (!hasNews.current || !document.hasFocus()) return;
      hasNews.current = false;
      void refetch();
    };
    read();
    window.addEventListener('focus', read);
    return () => window.removeEventListener('focus', read);
  }, [refetch, unread, newestComment]);
}
