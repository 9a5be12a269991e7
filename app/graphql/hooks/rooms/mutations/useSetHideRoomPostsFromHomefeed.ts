/*
 * Hides a room's posts from the homefeed. The room's flag switches at once through the optimistic
 * response, while the cached homefeed is kept until the server has answered. The counterpart that
 * shows the posts works in the same way with the opposite flag.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetHideRoomPostsFromHomefeedMutation,
  SetHideRoomPostsFromHomefeedMutationVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { forgetHomefeed } from 'app/graphql/hooks/rooms/cacheUpdates/forgetRoomLists';
import { refreshUser } from 'app/graphql/hooks/rooms/refreshUser';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';

export const SET_HIDE_ROOM_POSTS_FROM_HOMEFEED: TypedDocumentNode<
  SetHideRoomPostsFromHomefeedMutation,
  SetHideRoomPostsFromHomefeedMutationVariables
> = gql`
  mutation SetHideRoomPostsFromHomefeed($roomId: Int!) {
    setHideRoomPostsFromHomefeed(roomId: $roomId) {
      id
      showPostsInHomefeed
    }
  }
`;

export function useSetHideRoomPostsFromHomefeed({ roomId }: { roomId: number | string }) {
  const [mutate, { loading, error, client }] = useMutationWithOptimisticResponse(
    SET_HIDE_ROOM_POSTS_FROM_HOMEFEED,
  );
  const setHideRoomPostsFromHomefeed = useCallback(() => {
    const id = toInteger(roomId);
    // The callback returns nothing, so callers follow the request through loading and error. The
    // homefeed is forgotten only if data came back: dropping it earlier could let a new fetch
    // reach the server before the setting has changed.
    void mutate({
      variables: { roomId: id },
      optimisticResponse: {
        setHideRoomPostsFromHomefeed: { __typename: 'Room', id, showPostsInHomefeed: false },
      },
      refetchQueries: refreshUser,
    }).then(({ data }) => data && forgetHomefeed(client.cache));
  }, [client, mutate, roomId]);
  return { setHideRoomPostsFromHomefeed, loading, error };
}
