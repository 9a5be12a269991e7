/*
 * Signals that the member list of a room has changed, without delivering the list. The
 * subscription's result goes through `useUpdateRefetchState`, and its `shouldRefetch` is what the
 * caller gets.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type {
  UserListSubscriptionSubscription,
  UserListSubscriptionSubscriptionVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useUpdateRefetchState } from 'app/graphql/hooks/posts/subscriptions/useUpdateRefetchState';

export const USER_LIST_SUBSCRIPTION: TypedDocumentNode<
  UserListSubscriptionSubscription,
  UserListSubscriptionSubscriptionVariables
> = gql`
  subscription UserListSubscription($roomId: Int!) {
    userListSubscription(roomId: $roomId)
  }
`;

interface Options {
  /**
   * Text is accepted too and converted, because the subscription declares the variable as `Int!`.
   */
  roomId: number | string;
  /** Doesn't subscribe, for example to a room that the member can't see. */
  skip?: boolean;
}

/** Whether the members of a room have just changed. */
export function useUserListSubscription({ roomId, skip }: Options) {
  // The events are signals, not data to read back later, so they stay out of the cache.
  const { data } = useSubscription(USER_LIST_SUBSCRIPTION, {
    variables: { roomId: toInteger(roomId) },
    skip,
    fetchPolicy: 'no-cache',
  });
  const { shouldRefetch } = useUpdateRefetchState({ data, key: 'userListSubscription' });
  return { userListHasChanged: shouldRefetch };
}
