/*
 * Turns a member into an internal one, the counterpart of useSetUserAsExternal. Both replies
 * select the same external field, so either one updates the same cached value.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { SetUserAsInternalMutation, SetUserAsInternalMutationVariables } from '__generated__/operations';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';
import { useCallback } from 'react';

export const SET_USER_AS_INTERNAL: TypedDocumentNode<
  SetUserAsInternalMutation,
  SetUserAsInternalMutationVariables
> = gql`
  mutation SetUserAsInternal($userId: Int!) {
    setUserAsInternal(userId: $userId) {
      id
      external
    }
  }
`;

/** Marks a member as internal. */
export function useSetUserAsInternal({ userId }: { userId: number }) {
  // Shares its queue name with useSetUserAsExternal and useSetUserAdminLevel for the same member,
  // so that opposite changes are not put in separate queues.
  const [mutate, { loading, error }] = useMutation(SET_USER_AS_INTERNAL, {
    context: { ...IDEMPOTENT, queue: `account of ${userId}` },
  });
  const setUserAsInternal = useCallback(() => mutate({ variables: { userId } }), [mutate, userId]);
  return { setUserAsInternal, loading, error };
}
