import { useMemo } from 'react';
import { usePostUnreads } from './usePostUnreads';
import { usePostViews } from './usePostViews';

/** Both sides of the post's views menu. */
export function usePostViewsAndUnreads({ id }: { id: number }) {
  const read = usePostViews({ postId: id }, 'network-only');
  const unread = usePostUnreads({ postId: id }, 'cache-and-network');
  const data = useMemo(
    () => ({
      totalViews: read.data?.total,
      views: read.data?.views ?? [],
      totalUnreads: unread.data?.total,
      unreads: unread.data?.unreads ?? [],
    }),
    [read.data, unread.data],
  );
  return { loading: read.loading || unread.loading, readError: read.error ?? unread.error, data };
}
