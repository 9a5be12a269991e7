/*
 * Makes the signed-in member stop following another, the counterpart of useSubscribeToUser. Both
 * select the same subscribed field, so they update the same value in the cache.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UnsubscribeFromUserMutation,
  UnsubscribeFromUserMutationVariables,
} from '__generated__/operations';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';

export const UNSUBSCRIBE_FROM_USER: TypedDocumentNode<
  UnsubscribeFromUserMutation,
  UnsubscribeFromUserMutationVariables
> = gql`
  mutation UnsubscribeFromUser($userId: Int!) {
    unsubscribeFromUser(userId: $userId) {
      id
      subscribed
    }
  }
`;

/** Unfollows a member, with an optimistic update. */
export function useUnsubscribeFromUser({ userId }: { userId: number }) {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(UNSUBSCRIBE_FROM_USER);
  // The optimistic response has the shape of the mutation's result, with the flag set to false. It
  // needs __typename and id to reach the cached member; the callback itself returns nothing.
  const unsubscribeFromUser = useCallback(() => {
    void mutate({
      variables: { userId },
      optimisticResponse: { unsubscribeFromUser: { __typename: 'User', id: userId, subscribed: false } },
    });
  }, [mutate, userId]);
  return { unsubscribeFromUser, loading, error };
}
