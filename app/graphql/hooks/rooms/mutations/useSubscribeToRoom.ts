/*
 * Subscribes to a room and carries the change over to its folders in the cache. The response holds
 * the room's flag alone, so without the update the cached folders would keep their former state.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  SubscribeRoomToNotificationsMutation,
  SubscribeRoomToNotificationsMutationVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';
import { followFoldersOfRoom } from 'app/graphql/hooks/rooms/cacheUpdates/followRoom';
import { useCallback } from 'react';

export const SUBSCRIBE_TO_ROOM: TypedDocumentNode<
  SubscribeRoomToNotificationsMutation,
  SubscribeRoomToNotificationsMutationVariables
> = gql`
  mutation SubscribeRoomToNotifications($roomId: Int!) {
    subscribeToRoom(roomId: $roomId) {
      id
      isSubscribed
    }
  }
`;

/** Subscribes the member to the room and all of its folders. */
export function useSubscribeToRoom({ roomId }: { roomId: number | string }) {
  // The queue name is built from the room's id as given; 7 and '7' produce the same text. It has
  // to match the name in the folder hooks, whose changes affect the same flags.
  const [mutate, { loading, error }] = useMutation(SUBSCRIBE_TO_ROOM, {
    context: { ...IDEMPOTENT, queue: `following room ${roomId}` },
  });
  const subscribeToRoom = useCallback(() => {
    const id = toInteger(roomId);
    return mutate({
      variables: { roomId: id },
      optimisticResponse: { subscribeToRoom: { __typename: 'Room', id, isSubscribed: true } },
      // Called for the optimistic response and for the real one, so the folders switch together
      // with the room and also switch back with it on failure.
      update: (cache) => followFoldersOfRoom(cache, id, true),
    });
  }, [mutate, roomId]);
  return { subscribeToRoom, loading, error };
}
