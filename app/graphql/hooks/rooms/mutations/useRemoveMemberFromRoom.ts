import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  RemoveMemberFromRoomMutation,
  RemoveMemberFromRoomMutationVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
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

export function useRemoveMemberFromRoom({ roomId }: { roomId: number | string }) {
  const [mutate, { loading, error }] = useMutation(REMOVE_MEMBER_FROM_ROOM);
  const removeMemberFromRoom = useCallback(
    (userId: number) => mutate({ variables: { input: { roomId: toInteger(roomId), userId } } }),
    [mutate, roomId],
  );
  return { removeMemberFromRoom, loading, error };
}
