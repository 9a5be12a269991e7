/*
 * Renames a room. The response returns the id with the new name, so Apollo updates the cached room
 * by itself.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { EditRoomNameMutation, EditRoomNameMutationVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useCallback } from 'react';

export const EDIT_ROOM_NAME: TypedDocumentNode<EditRoomNameMutation, EditRoomNameMutationVariables> = gql`
  mutation EditRoomName($input: EditRoomNameInput!) {
    editRoomName(input: $input) {
      name
      id
    }
  }
`;

export function useEditRoomName({ roomId }: { roomId: number | string }) {
  const [mutate] = useMutation(EDIT_ROOM_NAME);
  // There is no optimistic response, so the old name shows until the server answers. A failure
  // reaches the caller through the returned promise.
  const editRoomName = useCallback(
    (name: string) => mutate({ variables: { input: { roomId: toInteger(roomId), name } } }),
    [mutate, roomId],
  );
  return { editRoomName };
}
