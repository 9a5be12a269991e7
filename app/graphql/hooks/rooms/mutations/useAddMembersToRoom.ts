/*
 * Adds picked members to a room with one mutation. The response carries the room's id with its new
 * members and total, so Apollo merges both into the cached room and no update function is needed.
 * The list changes when the response arrives, not before.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { AddMembersToRoomMutation, AddMembersToRoomMutationVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useCallback } from 'react';

export const ADD_MEMBERS_TO_ROOM: TypedDocumentNode<
  AddMembersToRoomMutation,
  AddMembersToRoomMutationVariables
> = gql`
    mutation AddMembersToRoom($input: AddMembersToRoomInput!) {
      addMembersToRoom(input: $input) {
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

/** A selected member as the picker returns it. */
interface PickedMember {
  typeSpecificProps?: unknown;
}

export function useAddMembersToRoom({ roomId }: { roomId: number | string }) {
  const [mutate, { loading, error }] = useMutation(ADD_MEMBERS_TO_ROOM);
  const addMembersToRoom = useCallback(
    (picked: readonly PickedMember[]) =>
      mutate({ variables: { input: { roomId: toInteger(roomId), userIds: picked.map(memberId) } } }),
    [mutate, roomId],
  );
  return { addMembersToRoom, loading, error };
}

/**
 * The props are typed as unknown, so the cast is a promise to the compiler and checks nothing at
 * run time. Without props, toInteger receives undefined.
 */
function memberId({ typeSpecificProps }: PickedMember) {
  return toInteger((typeSpecificProps as { id?: number | string } | undefined)?.id);
}
