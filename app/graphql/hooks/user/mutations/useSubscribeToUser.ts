/*
 * Makes the signed-in member follow another. The expected result is passed along with the request,
 * so that the subscribed flag can change before the server replies.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SubscribeToUserMutation, SubscribeToUserMutationVariables } from '__generated__/operations';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';

export const SUBSCRIBE_TO_USER: TypedDocumentNode<SubscribeToUserMutation, SubscribeToUserMutationVariables> =
  gql`
  mutation SubscribeToUser($userId: Int!) {
    subscribeToUser(userId: $userId) {
      id
      subscribed
    }
  }
`;

/** Follows a member, with an optimistic update. */
export function useSubscribeToUser({ userId }: { userId: number }) {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(SUBSCRIBE_TO_USER);
  const subscribeToUser = useCallback(() => {
    // Apollo finds the cached record by __typename and id, so both must be present. The promise is
    // dropped; callers follow the outcome through loading and error.
    void mutate({
      variables: { userId },
      optimisticResponse: { subscribeToUser: { __typename: 'User', id: userId, subscribed: true } },
    });
  }, [mutate, userId]);
  return { subscribeToUser, loading, error };
}
