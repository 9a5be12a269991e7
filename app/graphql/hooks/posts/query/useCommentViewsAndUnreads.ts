import { useMemo } from 'react';
import { useCommentUnreads } from './useCommentUnreads';
import { useCommentViews } from './useCommentViews';

/** Both sides of the comment's views menu. */
export function useCommentViewsAndUnreads({ id }: { id: number }) {
  const read = useCommentViews({ commentId: id }, 'cache-and-network');
  const unread = useCommentUnreads({ commentId: id }, 'cache-and-network');
  const data = useMemo(
    () => ({
      totalViews: read.data?.total,
      views: read.data?.views ?? [],
      totalUnreads: unread.data?.total ?? 0,
      unreads: unread.data?.unreads ?? [],
    }),
    [read.data, unread.data],
  );
  return { loading: read.loading || unread.loading, readError: read.error ?? unread.error, data };
}
