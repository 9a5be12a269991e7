/*
 * Sets the response of one member to a post and hands the mutation's promise to
 * `useSettleResponse`. The post and member are fixed when the hook is called, and the value is
 * given with each call.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  AdminSetViewerInputMutation,
  AdminSetViewerInputMutationVariables,
} from '__generated__/operations';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';
import { useCallback } from 'react';
import { useSettleResponse } from './useSettleResponse';

export const ADMIN_SET_VIEWER_INPUT: TypedDocumentNode<
  AdminSetViewerInputMutation,
  AdminSetViewerInputMutationVariables
> = gql`
  mutation AdminSetViewerInput($input: AdminSetViewerInputInput!) {
    adminSetViewerInput(input: $input)
  }
`;

/** Changes another member's response. See `useSettleResponse` for the returned promise. */
export function useAdminSetViewerInput({ postId, userId }: { postId: number; userId: number }) {
  // `loading` and `error` describe the mutation alone.
  const [mutate, { loading, error }] = useMutation(ADMIN_SET_VIEWER_INPUT);
  const settle = useSettleResponse(postId);
  // The queue name has to stay equal to the one in `useAdminCheckInUser`, or a check-in and a
  // changed value for the same member would no longer share a queue.
  const adminSetViewerInput = useCallback(
    ({ newValue }: { newValue: number | string }) =>
      settle(
        mutate({
          variables: { input: { postId, userId, value: newValue } },
          context: { ...IDEMPOTENT, queue: `answer of ${userId} to ${postId}` },
        }),
      ),
    [mutate, postId, settle, userId],
  );
  return { adminSetViewerInput, loading, error };
}
