import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { AdminCheckInUserMutation, AdminCheckInUserMutationVariables } from '__generated__/operations';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { useCallback } from 'react';
import { refetchResponseStats } from './refetchResponseStats';

export const ADMIN_CHECK_IN_USER: TypedDocumentNode<
  AdminCheckInUserMutation,
  AdminCheckInUserMutationVariables
> = gql`
  mutation AdminCheckInUser($input: AdminCheckInUserInput!) {
    adminCheckInUser(input: $input)
  }
`;

/** Notes that a member has come, and answers whether that worked; a toast shows why it didn't. */
export function useAdminCheckInUser({ postId, userId }: { postId: number; userId: number }) {
  const toastFailure = useFailureToast();
  const [mutate, { loading, error, client }] = useMutation(ADMIN_CHECK_IN_USER);
  const adminCheckInUser = useCallback(async () => {
    try {
      await toastFailure(mutate({ variables: { input: { postId, userId } } }));
    } catch {
      return false;
    }
    refetchResponseStats(client, postId);
    return true;
  }, [client, mutate, postId, toastFailure, userId]);
  return { adminCheckInUser, loading, error };
}
