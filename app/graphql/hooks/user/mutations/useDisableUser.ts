/*
 * Mutation hook for disabling an account by its id. The result selects `id` and `disabled`, so
 * Apollo updates the flag on the cached member once the server has answered. `useReactivateUser`
 * selects the same fields.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { DisableUserMutation, DisableUserMutationVariables } from '__generated__/operations';
import { useCallback } from 'react';

export const DISABLE_USER: TypedDocumentNode<DisableUserMutation, DisableUserMutationVariables> = gql`
  mutation DisableUser($userId: Int!) {
    disableUser(userId: $userId) {
      id
      disabled
    }
  }
`;

/** Disables an account and ends all its sessions. */
export function useDisableUser({ userId }: { userId: number }) {
  const [mutate, { loading, error }] = useMutation(DISABLE_USER);
  const disableUser = useCallback(() => mutate({ variables: { userId } }), [mutate, userId]);
  return { disableUser, loading, error };
}
