/*
 * Joins a room and shows the membership at once through an optimistic response. Apollo discards
 * that response when the real one arrives or the request fails, so a failed join restores the
 * former state.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { JoinRoomMutation, JoinRoomMutationVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { forgetRoomLists } from 'app/graphql/hooks/rooms/cacheUpdates/forgetRoomLists';
import { refreshUser } from 'app/graphql/hooks/rooms/refreshUser';
import { useCallback } from 'react';

export const JOIN_ROOM: TypedDocumentNode<JoinRoomMutation, JoinRoomMutationVariables> = gql`
  mutation JoinRoom($roomId: Int!) {
    joinRoom(roomId: $roomId) {
      id
      isMember
    }
  }
`;

export function useJoinRoom({ roomId }: { roomId: number | string }) {
  const [mutate, { loading, error, client }] = useMutation(JOIN_ROOM);
  const joinRoom = useCallback(async () => {
    const id = toInteger(roomId);
    const result = await mutate({
      variables: { roomId: id },
      optimisticResponse: { joinRoom: { __typename: 'Room', id, isMember: true } },
      refetchQueries: refreshUser,
    });
    // Comes after the await, so a rejected join keeps the cached lists. A list fetched before the
    // server knew of the membership could lack the room.
    forgetRoomLists(client.cache);
    return result;
  }, [client, mutate, roomId]);
  return { joinRoom, loading, error };
}
