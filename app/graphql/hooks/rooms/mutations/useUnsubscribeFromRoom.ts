/*
 * Ends the subscription to a room and passes the same state on to its folders in the cache. It
 * mirrors the subscribing hook, with false in both the optimistic response and the folder update.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  UnsubscribeRoomToNotificationsMutation,
  UnsubscribeRoomToNotificationsMutationVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';
import { followFoldersOfRoom } from 'app/graphql/hooks/rooms/cacheUpdates/followRoom';
import { useCallback } from 'react';

export const UNSUBSCRIBE_FROM_ROOM: TypedDocumentNode<
  UnsubscribeRoomToNotificationsMutation,
  UnsubscribeRoomToNotificationsMutationVariables
> = gql`
  mutation UnsubscribeRoomToNotifications($roomId: Int!) {
    unsubscribeFromRoom(roomId: $roomId) {
      id
      isSubscribed
    }
  }
`;

/** Unsubscribes the member from the room and all of its folders. */
export function useUnsubscribeFromRoom({ roomId }: { roomId: number | string }) {
  // Both this name and the one in the subscribing hook must stay equal, or the two opposite
  // requests for one room would no longer share a queue.
  const [mutate, { loading, error }] = useMutation(UNSUBSCRIBE_FROM_ROOM, {
    context: { ...IDEMPOTENT, queue: `following room ${roomId}` },
  });
  const unsubscribeFromRoom = useCallback(() => {
    const id = toInteger(roomId);
    return mutate({
      variables: { roomId: id },
      optimisticResponse: { unsubscribeFromRoom: { __typename: 'Room', id, isSubscribed: false } },
      // The response says nothing about folders, so their flags are set here. Apollo runs this for
      // the optimistic response too and undoes that part if the request fails.
      update: (cache) => followFoldersOfRoom(cache, id, false),
    });
  }, [mutate, roomId]);
  return { unsubscribeFromRoom, loading, error };
}
