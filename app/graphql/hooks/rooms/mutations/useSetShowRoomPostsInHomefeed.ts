/*
 * Lets a room's posts appear in the homefeed. The room's flag turns true at once through the
 * optimistic response, and the user queries are refetched along with the mutation. The cached
 * homefeed goes last, after the server has confirmed the change.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetShowRoomPostsInHomefeedMutation,
  SetShowRoomPostsInHomefeedMutationVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { forgetHomefeed } from 'app/graphql/hooks/rooms/cacheUpdates/forgetRoomLists';
import { refreshUser } from 'app/graphql/hooks/rooms/refreshUser';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';

export const SET_SHOW_ROOM_POSTS_IN_HOMEFEED: TypedDocumentNode<
  SetShowRoomPostsInHomefeedMutation,
  SetShowRoomPostsInHomefeedMutationVariables
> = gql`
  mutation SetShowRoomPostsInHomefeed($roomId: Int!) {
    setShowRoomPostsInHomefeed(roomId: $roomId) {
      id
      showPostsInHomefeed
    }
  }
`;

export function useSetShowRoomPostsInHomefeed({ roomId }: { roomId: number | string }) {
  const [mutate, { loading, error, client }] = useMutationWithOptimisticResponse(
    SET_SHOW_ROOM_POSTS_IN_HOMEFEED,
  );
  const setShowRoomPostsInHomefeed = useCallback(() => {
    const id = toInteger(roomId);
    // The promise is dropped on purpose, so loading and error are the way to see the outcome.
    // Without data the homefeed stays cached. After a success it has to go, since a feed fetched
    // under the old setting lacks the room's posts.
    void mutate({
      variables: { roomId: id },
      optimisticResponse: {
        setShowRoomPostsInHomefeed: { __typename: 'Room', id, showPostsInHomefeed: true },
      },
      refetchQueries: refreshUser,
    }).then(({ data }) => data && forgetHomefeed(client.cache));
  }, [client, mutate, roomId]);
  return { setShowRoomPostsInHomefeed, loading, error };
}
