import { useApolloClient } from '@apollo/client/react';
import { renew } from 'app/graphql/client/renew';
import { useAllUnreadNotificationCounts } from 'app/graphql/hooks/notifications/UnreadNotificationsContext';
import { GET_POST_COMMENTS } from 'app/graphql/hooks/posts/query/getPostComments';
import { useEffect, useRef } from 'react';

/**
 * What the member is notified of may concern the post that they have before them. Whoever asks for its comments has read
 * that, so the server is asked again; on a page that nobody looks at, once somebody does.
 */
export function useReadNews(postId: number) {
  const client = useApolloClient();
  const unread = useAllUnreadNotificationCounts()?.unreadCounts.znf;
  const known = useRef(unread);
  useEffect(() => {
    if (unread === undefined) return;
    known.current = Math.min(known.current ?? unread, unread);
    const read = () => {
      if (known.current === unread || !document.hasFocus()) return;
      known.current = unread;
      void renew(client, { query: GET_POST_COMMENTS, variables: { postId } });
    };
    read();
    window.addEventListener('focus', read);
    return () => window.removeEventListener('focus', read);
  }, [client, postId, unread]);
}
