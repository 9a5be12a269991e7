/*
 * Mutation hook that takes the member once and the address with each call, so one hook can serve a
 * whole list of addresses. The result is a plain value, so the cached `valid` flags stay as they
 * are.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  SendEmailVerifyEmailMutation,
  SendEmailVerifyEmailMutationVariables,
} from '__generated__/operations';
import { useCallback } from 'react';

export const SEND_EMAIL_VERIFY_EMAIL: TypedDocumentNode<
  SendEmailVerifyEmailMutation,
  SendEmailVerifyEmailMutationVariables
> = gql`
  mutation SendEmailVerifyEmail($input: EmailInput!) {
    sendEmailVerifyEmail(input: $input)
  }
`;

/** Sends the confirmation email for an email address again. */
export function useSendEmailVerifyEmail({ userId }: { userId: number }) {
  const [mutate, { loading, error }] = useMutation(SEND_EMAIL_VERIFY_EMAIL);
  const sendEmailVerifyEmail = useCallback(
    (email: string) => mutate({ variables: { input: { userId, email } } }),
    [mutate, userId],
  );
  return { sendEmailVerifyEmail, loading, error };
}
