import { useApolloClient } from '@apollo/client/react';
import { refetchQuietly } from 'app/graphql/client/refetchQuietly';
import { useAllUnreadNotificationCounts } from 'app/graphql/hooks/notifications/UnreadNotificationsContext';
import { GET_POST_COMMENTS } from 'app/graphql/hooks/posts/query/getPostComments';
import { useEffect, useRef } from 'react';

/**
 * What the member is notified of may concern the post that they have before them. Whoever asks for its comments has read
 * that, so the server is asked again; on a page that nobody looks at, once somebody does.
 */
export function useReadNews(postId: number, newestComment: object | undefined) {
  const client = useApolloClient();
  const unread = useAllUnreadNotificationCounts()?.unreadCounts.znf;
  const known = useRef({ unread, newestComment });
  useEffect(() => {
    if (unread === undefined) return;
    known.current.unread = Math.min(known.current.unread ?? unread, unread);
    const read = () => {
      const { unread: before, newestComment: lastRead } = known.current;
      // The count stays as it is when one comment comes while another is being read.
      const hasNews = before !== unread || (unread > 0 && lastRead !== newestComment);
      if (!hasNews || !document.hasFocus()) return;
      known.current = { unread, newestComment };
      void refetchQuietly(client, { query: GET_POST_COMMENTS, variables: { postId } });
    };
    read();
    window.addEventListener('focus', read);
    return () => window.removeEventListener('focus', read);
  }, [client, postId, unread, newestComment]);
}
