/*
 * Turns the event that one room was read into a short-lived flag for the screen that shows its
 * posts. The event brings only a value for the room, so the list itself has to be refetched.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type {
  AllPostsReadRoomSubscription,
  AllPostsReadRoomSubscriptionVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useUpdateRefetchState } from './useUpdateRefetchState';

export const ALL_POSTS_READ_ROOM_SUBSCRIPTION: TypedDocumentNode<
  AllPostsReadRoomSubscription,
  AllPostsReadRoomSubscriptionVariables
> = gql`
  subscription AllPostsReadRoom($roomId: Int!) {
    allPostsReadRoom(roomId: $roomId)
  }
`;

/** Whether the member has just marked the room as read, on this or another device. */
export function useAllPostsReadRoomSubscriptions({ roomId }: { roomId: string | number }) {
  // The id may come as a string, but `$roomId` is an `Int!`, so it is converted first.
  const { data } = useSubscription(ALL_POSTS_READ_ROOM_SUBSCRIPTION, {
    variables: { roomId: toInteger(roomId) },
    fetchPolicy: 'no-cache',
  });
  const { shouldRefetch } = useUpdateRefetchState({ data, key: 'allPostsReadRoom' });
  return { allPostsReadRoomRefetch: shouldRefetch };
}
