/*
 * Mutation hook that asks the server to email a password reset to a member.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  SendPasswordResetEmailMutation,
  SendPasswordResetEmailMutationVariables,
} from '__generated__/operations';

export const SEND_PASSWORD_RESET_EMAIL: TypedDocumentNode<
  SendPasswordResetEmailMutation,
  SendPasswordResetEmailMutationVariables
> = gql`
  mutation SendPasswordResetEmail($userId: Int!) {
    sendPasswordResetEmail(userId: $userId)
  }
`;

export function useSendPasswordResetEmail({ userId }: { userId: number }) {
  // The variables are fixed here, so callers can run the mutation without arguments. Its result is
  // a plain value and changes no cached member.
  const [sendPasswordResetEmail, { loading, error }] = useMutation(SEND_PASSWORD_RESET_EMAIL, {
    variables: { userId },
  });
  return { sendPasswordResetEmail, loading, error };
}
