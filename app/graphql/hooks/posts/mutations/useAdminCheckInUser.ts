/*
 * Checks a member in to a post through a mutation whose promise is handed to `useSettleResponse`.
 * The mutation returns no record with fields to merge into the cache.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { AdminCheckInUserMutation, AdminCheckInUserMutationVariables } from '__generated__/operations';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';
import { useCallback } from 'react';
import { useSettleResponse } from './useSettleResponse';

export const ADMIN_CHECK_IN_USER: TypedDocumentNode<
  AdminCheckInUserMutation,
  AdminCheckInUserMutationVariables
> = gql`
  mutation AdminCheckInUser($input: AdminCheckInUserInput!) {
    adminCheckInUser(input: $input)
  }
`;

/** Checks a member in. See `useSettleResponse` for the returned promise. */
export function useAdminCheckInUser({ postId, userId }: { postId: number; userId: number }) {
  // `loading` and `error` follow the mutation itself, not the work that `settle` does around it.
  const [mutate, { loading, error }] = useMutation(ADMIN_CHECK_IN_USER);
  const settle = useSettleResponse(postId);
  // The queue name, such as `answer of 7 to 12`, matches the one in `useAdminSetViewerInput`, so
  // both kinds of change to one member's answer share a queue.
  const adminCheckInUser = useCallback(
    () =>
      settle(
        mutate({
          variables: { input: { postId, userId } },
          context: { ...IDEMPOTENT, queue: `answer of ${userId} to ${postId}` },
        }),
      ),
    [mutate, postId, settle, userId],
  );
  return { adminCheckInUser, loading, error };
}
