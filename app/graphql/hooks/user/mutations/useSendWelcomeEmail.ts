/*
 * Runs the mutation for one member and hands back its trigger together with the loading and error
 * state of the latest run.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { SendWelcomeEmailMutation, SendWelcomeEmailMutationVariables } from '__generated__/operations';

export const SEND_WELCOME_EMAIL: TypedDocumentNode<
  SendWelcomeEmailMutation,
  SendWelcomeEmailMutationVariables
> = gql`
  mutation SendWelcomeEmail($userId: Int!) {
    sendWelcomeEmail(userId: $userId)
  }
`;

/** Emails a member how to get started. */
export function useSendWelcomeEmail({ userId }: { userId: number }) {
  // The id is bound here, so callers can run the mutation without passing variables.
  const [sendWelcomeEmail, { loading, error }] = useMutation(SEND_WELCOME_EMAIL, { variables: { userId } });
  return { sendWelcomeEmail, loading, error };
}
