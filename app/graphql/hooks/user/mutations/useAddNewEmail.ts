/*
 * Passes the mutation to `useEmailMutation`, which sends the address and returns the promise. The
 * returned `userEmailsFields` then replace the member's cached addresses.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { AddNewEmailMutation, AddNewEmailMutationVariables } from '__generated__/operations';
import { USER_EMAILS_FIELDS } from 'app/graphql/hooks/user/fragments/userEmailsFields';
import { useEmailMutation } from 'app/graphql/hooks/user/helpers/useEmailMutation';

export const ADD_NEW_EMAIL: TypedDocumentNode<AddNewEmailMutation, AddNewEmailMutationVariables> = gql`
  ${USER_EMAILS_FIELDS}
  mutation AddNewEmail($input: EmailInput!) {
    addNewEmail(input: $input) {
      ...userEmailsFields
    }
  }
`;

/** Adds an email address, which the member then has to confirm. The screen shows errors itself. */
export function useAddNewEmail({ userId }: { userId: number }) {
  // Without `change` nothing appears before the server answers, as only the server knows the new
  // entry's `id`. The second argument must equal the mutation's field name.
  const [addNewEmail, { loading, error }] = useEmailMutation(ADD_NEW_EMAIL, 'addNewEmail', userId, {
    isSilent: true,
  });
  return { addNewEmail, loading, error };
}
