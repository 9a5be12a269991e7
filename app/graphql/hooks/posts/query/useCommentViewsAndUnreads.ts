/*
 * Joins three queries about one comment into a single object for the menu. The count goes through
 * the Apollo cache, where `useCommentViewsCount` reads the same query and variables with
 * `cache-only`, so opening the menu changes the number shown elsewhere.
 */
import { useQuery } from '@apollo/client/react';
import { useMemo } from 'react';
import { useCommentUnreads } from './useCommentUnreads';
import { useCommentViews } from './useCommentViews';
import { GET_COMMENT_VIEWS_COUNT } from './useCommentViewsCount';

/** Both lists of the comment's views menu. Also updates the count below the comment. */
export function useCommentViewsAndUnreads({ id }: { id: number }) {
  const { data: count } = useQuery(GET_COMMENT_VIEWS_COUNT, {
    variables: { commentId: id },
    fetchPolicy: 'cache-and-network',
  });
  const read = useCommentViews({ commentId: id });
  const unread = useCommentUnreads({ commentId: id });
  const data = useMemo(
    () => ({
      totalViews: count?.getCommentViews?.total,
      views: read.data?.views ?? [],
      totalUnreads: unread.data?.total ?? 0,
      unreads: unread.data?.unreads ?? [],
    }),
    [count, read.data, unread.data],
  );
  // `loading` ignores the count, so `totalViews` can still be undefined after it turns false.
  return { loading: read.loading || unread.loading, readError: read.error ?? unread.error, data };
}
