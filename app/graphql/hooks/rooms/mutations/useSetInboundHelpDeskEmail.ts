/*
 * Changes the inbound address of one folder and shows it before the server answers. To do so it
 * reads the room's folders from the cache, replaces the address in a copy and passes the result as
 * the optimistic response. The fragment selects the same fields as the mutation, so the copy has
 * the shape of a real response.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  RoomFoldersFragment,
  SetInboundHelpDeskEmailAddressMutation,
  SetInboundHelpDeskEmailAddressMutationVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';

export const SET_INBOUND_EMAIL: TypedDocumentNode<
  SetInboundHelpDeskEmailAddressMutation,
  SetInboundHelpDeskEmailAddressMutationVariables
> = gql`
  mutation SetInboundHelpDeskEmailAddress($input: InboundEmailInput!) {
    setInboundHelpDeskEmailAddress(input: $input) {
      id
      folders {
        id
        typeSpecificProps
      }
    }
  }
`;

const ROOM_FOLDERS: TypedDocumentNode<RoomFoldersFragment> = gql`
  fragment roomFolders on Room {
    id
    folders {
      id
      typeSpecificProps
    }
  }
`;

interface Options {
  roomId: number | string;
  folderId: number | string;
}

/** Sets the help desk's own email address, whose mail is forwarded to the folder. */
export function useSetInboundHelpDeskEmail({ roomId, folderId }: Options) {
  const [mutate, { loading, error, client }] = useMutationWithOptimisticResponse(SET_INBOUND_EMAIL);
  const setInboundEmail = useCallback(
    (email: string) => {
      const input = { roomId: toInteger(roomId), folderId: toInteger(folderId), email };
      // Optimistic reading includes changes that are still pending, such as a new address on
      // another folder, which would otherwise vanish from the list built here. The result is null
      // if the cache lacks the room or one of the fields.
      const room = client.cache.readFragment({
        id: `Room:${input.roomId}`,
        fragment: ROOM_FOLDERS,
        optimistic: true,
      });
      // Without a cached room there is no full list to build on, so the address appears with the
      // response. The queue name contains the folder's id, so different folders get different
      // names.
      void mutate({
        variables: { input },
        context: { queue: `address of folder ${input.folderId}` },
        optimisticResponse: room ? { setInboundHelpDeskEmailAddress: withAddress(room, input) } : undefined,
      });
    },
    [client, folderId, mutate, roomId],
  );
  return { setInboundEmail, loading, error };
}

/** Returns all folders, since the list in the response replaces the cached one. */
function withAddress(room: RoomFoldersFragment, { folderId, email }: { folderId: number; email: string }) {
  // With folders 3 and 4 and folderId 4, folder 3 passes through as it is, and folder 4 gets
  // copied props in which just inboundEmail differs. Spreading null props is harmless and leaves
  // the address alone.
  const folders = room.folders.map((folder) =>
    folder.id === folderId
      ? { ...folder, typeSpecificProps: { ...(folder.typeSpecificProps as object), inboundEmail: email } }
      : folder,
  );
  return { ...room, folders };
}
