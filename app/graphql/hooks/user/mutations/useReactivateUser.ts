/*
 * Mutation hook that reverses `useDisableUser`. The returned `id` and `disabled` update the cached
 * member after the server has answered. It also returns `data`, from which a screen can tell that
 * the call has succeeded.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { ReactivateUserMutation, ReactivateUserMutationVariables } from '__generated__/operations';
import { useCallback } from 'react';

export const REACTIVATE_USER: TypedDocumentNode<ReactivateUserMutation, ReactivateUserMutationVariables> =
  gql`
  mutation ReactivateUser($userId: Int!) {
    reactivateUser(userId: $userId) {
      id
      disabled
    }
  }
`;

/** Reactivates a disabled account. */
export function useReactivateUser({ userId }: { userId: number }) {
  const [mutate, { loading, error, data }] = useMutation(REACTIVATE_USER);
  const reactivateUser = useCallback(() => mutate({ variables: { userId } }), [mutate, userId]);
  return { reactivateUser, loading, error, data };
}
