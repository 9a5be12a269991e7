import { getListKey } from 'app/graphql/hooks/posts/getListKey';
import { useCallback } from 'react';
import { usePostListRefetchContext } from './PostListRefetchContext';

/** After a post went into a room's archive or came back: both lists of the room and the home feed are out of date. */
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
