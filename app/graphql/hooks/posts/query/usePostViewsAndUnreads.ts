/*
 * Combines the count, the views and the unreads of a post into one memoized object for the menu.
 */
import { useMemo } from 'react';
import { usePostUnreads } from './usePostUnreads';
import { usePostViews } from './usePostViews';
import { usePostViewsCount } from './usePostViewsCount';

/** Both lists of the post's views menu. Also updates the count below the post. */
export function usePostViewsAndUnreads({ id }: { id: number }) {
  // `network-only` requests a new count even if one is cached.
  const { data: totalViews } = usePostViewsCount({ postId: id }, 'network-only');
  const read = usePostViews({ postId: id });
  const unread = usePostUnreads({ postId: id });
  // `||` turns both '' and 0 into undefined, so `totalViews` is either a positive number or
  // missing.
  const data = useMemo(
    () => ({
      totalViews: totalViews || undefined,
      views: read.data?.views ?? [],
      totalUnreads: unread.data?.total,
      unreads: unread.data?.unreads ?? [],
    }),
    [totalViews, read.data, unread.data],
  );
  return { loading: read.loading || unread.loading, readError: read.error ?? unread.error, data };
}
