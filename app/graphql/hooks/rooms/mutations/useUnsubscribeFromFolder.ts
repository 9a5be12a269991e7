/*
 * Unsubscribes from one folder and marks its room as no longer followed. The folder's flag is
 * merged from the response by id, and the update changes the room in the same cache transaction.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  UnsubscribeFromFolderMutation,
  UnsubscribeFromFolderMutationVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';
import { followRoom } from 'app/graphql/hooks/rooms/cacheUpdates/followRoom';
import { useCallback } from 'react';

export const UNSUBSCRIBE_FROM_FOLDER: TypedDocumentNode<
  UnsubscribeFromFolderMutation,
  UnsubscribeFromFolderMutationVariables
> = gql`
  mutation UnsubscribeFromFolder($folderId: Int!) {
    unsubscribeFromFolder(folderId: $folderId) {
      id
      subscribed
    }
  }
`;

interface Options {
  folderId: number | string;
  roomId: number | string;
}

export function useUnsubscribeFromFolder({ folderId, roomId }: Options) {
  // Shares the queue name of the other follow hooks for this room, so that a quick change of mind
  // on the room or a folder falls under one name.
  const [mutate, { loading, error }] = useMutation(UNSUBSCRIBE_FROM_FOLDER, {
    context: { ...IDEMPOTENT, queue: `following room ${roomId}` },
  });
  const unsubscribeFromFolder = useCallback(() => {
    const id = toInteger(folderId);
    return mutate({
      variables: { folderId: id },
      optimisticResponse: { unsubscribeFromFolder: { __typename: 'Folder', id, subscribed: false } },
      // False is passed whatever the other folders are: in a room with folders 1 and 2,
      // unsubscribing from 1 is enough, even if 2 is still subscribed.
      update: (cache) => followRoom(cache, toInteger(roomId), false),
    });
  }, [folderId, mutate, roomId]);
  return { unsubscribeFromFolder, loading, error };
}
