/*
 * Tells a room's screen that its list is out of date. The event only triggers the flag, and the
 * posts come from the refetch that follows.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type {
  PostPublishedInRoomSubscription,
  PostPublishedInRoomSubscriptionVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useUpdateRefetchState } from './useUpdateRefetchState';

export const POST_PUBLISHED_IN_ROOM: TypedDocumentNode<
  PostPublishedInRoomSubscription,
  PostPublishedInRoomSubscriptionVariables
> = gql`
  subscription PostPublishedInRoom($roomId: Int!) {
    postPublishedInRoom(roomId: $roomId)
  }
`;

interface Options {
  roomId: string | number;
  skip?: boolean;
}

/** Whether a post in the room has just been published or changed. */
export function usePostPublishedInRoomSubscription({ roomId, skip = false }: Options) {
  // While `skip` is true there is no subscription and `data` is undefined, so events can't raise
  // the flag. A regained connection still does.
  const { data } = useSubscription(POST_PUBLISHED_IN_ROOM, {
    variables: { roomId: toInteger(roomId) },
    fetchPolicy: 'no-cache',
    skip,
  });
  const { shouldRefetch } = useUpdateRefetchState({ data, key: 'postPublishedInRoom' });
  return { roomHasNewPost: shouldRefetch };
}
