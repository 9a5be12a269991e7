import { getListKey } from 'app/graphql/hooks/posts/getListKey';
import { useCallback } from 'react';
import { usePostListRefetchContext } from './PostListRefetchContext';

/** Marks a room's lists and the home feed as stale after a post was archived or restored. */
export function useFlagRoomLists() {
  const setShouldRefetchPostList = usePostListRefetchContext()?.setShouldRefetchPostList;
  return useCallback(
    (roomId: number | undefined) => {
      const keys =
        roomId === undefined
          ? ['home']
          : ['home', getListKey('rooms', roomId), getListKey('archived', roomId)];
      setShouldRefetchPostList?.(keys.map((key) => ({ key, shouldRefetch: true })));
    },
    [setShouldRefetchPostList],
  );
}
