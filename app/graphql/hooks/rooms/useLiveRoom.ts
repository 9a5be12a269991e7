import { useApolloClient } from '@apollo/client/react';
import { afterPaint } from 'app/_helpers/afterPaint';
import { refetchQuietly } from 'app/graphql/client/refetchQuietly';
import { useRefreshOn } from 'app/graphql/client/useRefreshOn';
import { useRoom } from 'app/graphql/hooks/rooms';
import { takePrefetchedRoom } from 'app/graphql/hooks/rooms/prefetchRoom';
import { GET_ROOM } from 'app/graphql/hooks/rooms/query/getRoom';
import { useUserListSubscription } from 'app/graphql/hooks/user/subscriptions/useUserListSubscription';
import { useCallback, useEffect } from 'react';

/** The open room: the cached one at once, then kept up to date with live events. */
export function useLiveRoom(roomId: number) {
  const client = useApolloClient();
  const refresh = useCallback(
    () => refetchQuietly(client, { query: GET_ROOM, variables: { roomId } }),
    [client, roomId],
  );
  const room = useRoom({ roomId });
  const { userListHasChanged } = useUserListSubscription({ roomId, skip: room.data.id === undefined });
  useRefreshOn(refresh, [userListHasChanged]);
  useEffect(() => {
    if (takePrefetchedRoom(roomId)) return;
    // Paints the cached room first, and refetches it after that.
    return afterPaint(refresh);
  }, [refresh, roomId]);
  /** The server has responded that the member can't see the room. */
  const isUnavailable = !room.loading && !room.error && room.data.id === undefined;
  return { ...room, isUnavailable };
}
