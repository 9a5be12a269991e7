/*
 * Sends the deletion and hands the room to removeRoom once the server confirms it. The hook
 * returns no loading or error state, so callers follow the outcome through the promise.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { DeleteRoomMutation, DeleteRoomMutationVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { removeRoom } from 'app/graphql/hooks/rooms/cacheUpdates';
import { refreshUser } from 'app/graphql/hooks/rooms/refreshUser';
import { useCallback } from 'react';

export const DELETE_ROOM: TypedDocumentNode<DeleteRoomMutation, DeleteRoomMutationVariables> = gql`
  mutation DeleteRoom($roomId: Int!) {
    deleteRoom(roomId: $roomId) {
      id
      deleted
    }
  }
`;

/** Deletes a room. Check `deleted` in the result: it is false if the server has kept the room. */
export function useDeleteRoom({ roomId }: { roomId: number | string }) {
  const [mutate] = useMutation(DELETE_ROOM);
  const deleteRoom = useCallback(
    () =>
      mutate({
        variables: { roomId: toInteger(roomId) },
        // Runs when the response arrives, before the promise resolves. Without an optimistic
        // response the room stays visible until then, and missing data or a false flag leaves the
        // cache unchanged.
        update: (cache, { data }) => {
          if (data?.deleteRoom.deleted) removeRoom({ cache, roomId });
        },
        refetchQueries: refreshUser,
      }),
    [mutate, roomId],
  );
  return { deleteRoom };
}
