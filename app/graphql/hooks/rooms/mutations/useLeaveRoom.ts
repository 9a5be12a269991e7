/*
 * Leaves a room and removes it from the cache once the server has answered. Callers get the
 * mutation's promise but no loading or error state.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { LeaveRoomMutation, LeaveRoomMutationVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { removeRoom } from 'app/graphql/hooks/rooms/cacheUpdates';
import { refreshUser } from 'app/graphql/hooks/rooms/refreshUser';
import { useCallback } from 'react';

export const LEAVE_ROOM: TypedDocumentNode<LeaveRoomMutation, LeaveRoomMutationVariables> = gql`
  mutation LeaveRoom($roomId: Int!) {
    leaveRoom(roomId: $roomId) {
      id
    }
  }
`;

export function useLeaveRoom({ roomId }: { roomId: number | string }) {
  const [mutate] = useMutation(LEAVE_ROOM);
  const leaveRoom = useCallback(
    () =>
      mutate({
        variables: { roomId: toInteger(roomId) },
        // The response has no flag to check, unlike that of a deletion, so an answer without
        // errors is enough to remove the room.
        update: (cache) => removeRoom({ cache, roomId }),
        refetchQueries: refreshUser,
      }),
    [mutate, roomId],
  );
  return { leaveRoom };
}
