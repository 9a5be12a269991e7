/*
 * Takes a member out of a room, with the row hidden while the request runs. The same removal is
 * applied twice: first in a temporary optimistic layer, then for good when the response arrives.
 * The response also refreshes the room's own members and total.
 */
import { type ApolloCache, gql, type Reference, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  RemoveMemberFromRoomMutation,
  RemoveMemberFromRoomMutationVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { changeInOrder } from 'app/graphql/client/orderedCache';
import { useCallback } from 'react';

export const REMOVE_MEMBER_FROM_ROOM: TypedDocumentNode<
  RemoveMemberFromRoomMutation,
  RemoveMemberFromRoomMutationVariables
> = gql`
  mutation RemoveMemberFromRoom($input: RemoveMemberFromRoomInput!) {
    removeMemberFromRoom(input: $input) {
      id
      totalMembers
      members {
        id
        displayName
        alias
        avatarSrc
        isRoomAdmin
      }
    }
  }
`;

/** Removes a member from a room. The member list updates optimistically. */
export function useRemoveMemberFromRoom({ roomId }: { roomId: number | string }) {
  const [mutate, { loading, error, client }] = useMutation(REMOVE_MEMBER_FROM_ROOM);
  const removeMemberFromRoom = useCallback(
    async (userId: number) => {
      const input = { roomId: toInteger(roomId), userId };
      // Names the optimistic layer and must be the same for recording and removing it. With user
      // and room in the name, such as "removal of 5 from room 12", dropping one removal leaves the
      // layers of others in place.
      const removal = `removal of ${userId} from room ${roomId}`;
      const takeOutOfList = (cache: ApolloCache) => removeRow(cache, input);
      client.cache.recordOptimisticTransaction(takeOutOfList, removal);
      try {
        // The await keeps the finally block from running until the request has ended. Without it
        // the layer would go at once and the row would reappear. After a success the permanent
        // change hides the row; after a failure it comes back.
        return await mutate({ variables: { input }, update: (cache) => changeInOrder(cache, takeOutOfList) });
      } finally {
        client.cache.removeOptimistic(removal);
      }
    },
    [client, mutate, roomId],
  );
  return { removeMemberFromRoom, loading, error };
}

/** Removes the row from every cached list of the room's members, including search results. */
function removeRow(cache: ApolloCache, { roomId, userId }: { roomId: number; userId: number }) {
  cache.modify<{ getUserList: { userList: readonly Reference[] } }>({
    fields: {
      getUserList: (list, { storeFieldName, readField }) => {
        // The stored field name contains the serialized arguments. The comma after the id keeps
        // room 12 from matching 123, but it also requires another argument to follow the id. Other
        // lists are returned as they are, which leaves them unchanged.
        if (!storeFieldName.includes(`"id":${roomId},`) || !('userList' in list)) return list;
        return { ...list, userList: list.userList.filter((row) => readField('id', row) !== userId) };
      },
    },
  });
}
