/*
 * Deletes an address through `useEmailMutation`, which applies `withoutAddress` to the loaded
 * profile until the server's answer replaces it.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { DeleteEmailMutation, DeleteEmailMutationVariables } from '__generated__/operations';
import { USER_EMAILS_FIELDS } from 'app/graphql/hooks/user/fragments/userEmailsFields';
import { type EmailChange, useEmailMutation } from 'app/graphql/hooks/user/helpers/useEmailMutation';

export const DELETE_EMAIL: TypedDocumentNode<DeleteEmailMutation, DeleteEmailMutationVariables> = gql`
  ${USER_EMAILS_FIELDS}
  mutation DeleteEmail($input: EmailInput!) {
    deleteEmail(input: $input) {
      ...userEmailsFields
    }
  }
`;

/**
 * `email` can hold several addresses separated by commas, so the address has to go there as well
 * as from the list: `a,b,c` without `b` becomes `a,c`. A null or empty `email` gives null, but
 * removing the sole address gives an empty string.
 */
const withoutAddress: EmailChange = ({ email, emails }, address) => ({
  emails: emails.filter((entry) => entry.address !== address),
  email: email
    ? email
        .split(',')
        .filter((piece) => piece !== address)
        .join(',')
    : null,
});

/** Deletes an email address. The screen shows errors itself. */
export function useDeleteEmail({ userId }: { userId: number }) {
  const [deleteEmail, { loading, error }] = useEmailMutation(DELETE_EMAIL, 'deleteEmail', userId, {
    change: withoutAddress,
    isSilent: true,
  });
  return { deleteEmail, loading, error };
}
