/*
 * Subscribes the member to one folder and adjusts the subscription of its room in the cache. The
 * folder's own flag comes from the response, which is why the update deals with the room alone.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { SubscribeToFolderMutation, SubscribeToFolderMutationVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';
import { followRoomOfFolders } from 'app/graphql/hooks/rooms/cacheUpdates/followRoom';
import { useCallback } from 'react';

export const SUBSCRIBE_TO_FOLDER: TypedDocumentNode<
  SubscribeToFolderMutation,
  SubscribeToFolderMutationVariables
> = gql`
  mutation SubscribeToFolder($folderId: Int!) {
    subscribeToFolder(folderId: $folderId) {
      id
      subscribed
    }
  }
`;

interface Options {
  folderId: number | string;
  roomId: number | string;
}

export function useSubscribeToFolder({ folderId, roomId }: Options) {
  // The hooks that follow or unfollow a room or its folders use this same queue name per room.
  // Changing it in one of them would separate its requests from the others.
  const [mutate, { loading, error }] = useMutation(SUBSCRIBE_TO_FOLDER, {
    context: { ...IDEMPOTENT, queue: `following room ${roomId}` },
  });
  const subscribeToFolder = useCallback(() => {
    const id = toInteger(folderId);
    return mutate({
      variables: { folderId: id },
      optimisticResponse: { subscribeToFolder: { __typename: 'Folder', id, subscribed: true } },
      // Runs first for the optimistic response and again for the real one; Apollo discards the
      // first result, so a failure leaves no trace.
      update: (cache) => followRoomOfFolders(cache, toInteger(roomId)),
    });
  }, [folderId, mutate, roomId]);
  return { subscribeToFolder, loading, error };
}
