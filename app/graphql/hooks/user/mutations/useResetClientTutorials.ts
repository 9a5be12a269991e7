/*
 * Mutation hook that resets a member's tutorials on the server. It selects both `tutorials` and
 * `redesignTutorials` along with `id`, so the cached member gets the reset state of both; leaving
 * one out would keep its old value in the cache.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  ResetClientTutorialsMutation,
  ResetClientTutorialsMutationVariables,
} from '__generated__/operations';
import { useCallback } from 'react';

export const RESET_CLIENT_TUTORIALS: TypedDocumentNode<
  ResetClientTutorialsMutation,
  ResetClientTutorialsMutationVariables
> = gql`
  mutation ResetClientTutorials($userId: Int!) {
    resetClientTutorials(userId: $userId) {
      id
      tutorials
      redesignTutorials {
        type
        value
      }
    }
  }
`;

/** Shows the member all introductions again. */
export function useResetClientTutorials({ userId }: { userId: number }) {
  const [mutate, { loading, error }] = useMutation(RESET_CLIENT_TUTORIALS);
  const resetClientTutorials = useCallback(() => mutate({ variables: { userId } }), [mutate, userId]);
  return { resetClientTutorials, loading, error };
}
