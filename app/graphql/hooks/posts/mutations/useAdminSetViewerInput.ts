import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  AdminSetViewerInputMutation,
  AdminSetViewerInputMutationVariables,
} from '__generated__/operations';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { useCallback } from 'react';
import { refetchResponseStats } from './refetchResponseStats';

export const ADMIN_SET_VIEWER_INPUT: TypedDocumentNode<
  AdminSetViewerInputMutation,
  AdminSetViewerInputMutationVariables
> = gql`
  mutation AdminSetViewerInput($input: AdminSetViewerInputInput!) {
    adminSetViewerInput(input: $input)
  }
`;

/** Changes a member's answer for them, and answers whether that worked; a toast shows why it didn't. */
export function useAdminSetViewerInput({ postId, userId }: { postId: number; userId: number }) {
  const toastFailure = useFailureToast();
  const [mutate, { loading, error, client }] = useMutation(ADMIN_SET_VIEWER_INPUT);
  const adminSetViewerInput = useCallback(
    async ({ newValue }: { newValue: number | string }) => {
      try {
        await toastFailure(mutate({ variables: { input: { postId, userId, value: newValue } } }));
      } catch {
        return false;
      }
      refetchResponseStats(client, postId);
      return true;
    },
    [client, mutate, postId, toastFailure, userId],
  );
  return { adminSetViewerInput, loading, error };
}
