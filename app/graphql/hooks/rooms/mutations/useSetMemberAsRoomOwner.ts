/*
 * Grants or withdraws the administrator role and brings the cache in line in two ways. The update
 * writes the flag on the cached user as soon as the response arrives, and the refetched room query
 * then delivers fields such as the admins list, which that write doesn't touch.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  RoomAdminFlagFragment,
  SetMemberAsRoomOwnerMutation,
  SetMemberAsRoomOwnerMutationVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { changeInOrder } from 'app/graphql/client/orderedCache';
import { GET_ROOM } from 'app/graphql/hooks/rooms/query/getRoom';
import { refreshUser } from 'app/graphql/hooks/rooms/refreshUser';
import { useCallback } from 'react';

export const SET_MEMBER_AS_ROOM_OWNER: TypedDocumentNode<
  SetMemberAsRoomOwnerMutation,
  SetMemberAsRoomOwnerMutationVariables
> = gql`
  mutation setMemberAsRoomOwner($input: SetMemberAsRoomOwnerInput!) {
    setMemberAsRoomOwner(input: $input) {
      id
    }
  }
`;

/**
 * The field sits on the user but describes a role in one room, and the selection itself names no
 * room. The write below therefore passes the room's id in its variables.
 */
const ROOM_ADMIN_FLAG: TypedDocumentNode<RoomAdminFlagFragment> = gql`
  fragment roomAdminFlag on User {
    isRoomAdmin
  }
`;

/** Adds or removes a member as administrator of a room. All lists of the room's members update. */
export function useSetMemberAsRoomOwner({ roomId }: { roomId: number | string }) {
  const [mutate, { loading, error }] = useMutation(SET_MEMBER_AS_ROOM_OWNER);
  const setMemberAsRoomOwner = useCallback(
    ({ userId, isAdmin }: { userId: number; isAdmin: boolean }) => {
      // One object serves as part of the input, as the fragment's variables and as the query's
      // variables, so all three carry the same converted id.
      const room = { roomId: toInteger(roomId) };
      return mutate({
        variables: { input: { ...room, userId, isAdmin } },
        // The response returns just the room's id, so Apollo can't learn the new flag from it.
        update: (cache) =>
          changeInOrder(cache, (latest) =>
            latest.writeFragment({
              id: `User:${userId}`,
              fragment: ROOM_ADMIN_FLAG,
              variables: room,
              data: { __typename: 'User', isRoomAdmin: isAdmin },
            }),
          ),
        refetchQueries: [{ query: GET_ROOM, variables: room }, ...refreshUser],
      });
    },
    [mutate, roomId],
  );
  return { setMemberAsRoomOwner, loading, error };
}
