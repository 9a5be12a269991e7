/*
 * Turns a member into an external one through a mutation that takes just the id. The reply's id
 * and external flag let Apollo update the cached record.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { SetUserAsExternalMutation, SetUserAsExternalMutationVariables } from '__generated__/operations';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';
import { useCallback } from 'react';

export const SET_USER_AS_EXTERNAL: TypedDocumentNode<
  SetUserAsExternalMutation,
  SetUserAsExternalMutationVariables
> = gql`
  mutation SetUserAsExternal($userId: Int!) {
    setUserAsExternal(userId: $userId) {
      id
      external
    }
  }
`;

/** Marks a member as external. */
export function useSetUserAsExternal({ userId }: { userId: number }) {
  // Repeating the request leads to the same state, which fits the IDEMPOTENT mark. The queue name
  // matches the one in useSetUserAsInternal, its opposite.
  const [mutate, { loading, error }] = useMutation(SET_USER_AS_EXTERNAL, {
    context: { ...IDEMPOTENT, queue: `account of ${userId}` },
  });
  const setUserAsExternal = useCallback(() => mutate({ variables: { userId } }), [mutate, userId]);
  return { setUserAsExternal, loading, error };
}
