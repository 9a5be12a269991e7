/*
 * Makes one address primary through `useEmailMutation`, showing the choice at once and replacing
 * it with the server's answer.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { MakeEmailPrimaryMutation, MakeEmailPrimaryMutationVariables } from '__generated__/operations';
import { USER_EMAILS_FIELDS } from 'app/graphql/hooks/user/fragments/userEmailsFields';
import { type EmailChange, useEmailMutation } from 'app/graphql/hooks/user/helpers/useEmailMutation';

export const MAKE_EMAIL_PRIMARY: TypedDocumentNode<
  MakeEmailPrimaryMutation,
  MakeEmailPrimaryMutationVariables
> = gql`
  ${USER_EMAILS_FIELDS}
  mutation MakeEmailPrimary($input: EmailInput!) {
    makeEmailPrimary(input: $input) {
      ...userEmailsFields
    }
  }
`;

/**
 * Sets the flag on every entry, so the former primary address loses it: choosing `b` from `a`
 * (true) and `b` (false) gives false and true. Entries are copied, because cache results must not
 * be changed in place.
 */
const withPrimary: EmailChange = ({ email, emails }, address) => ({
  email,
  emails: emails.map((entry) => ({ ...entry, primary: entry.address === address })),
});

/** Sends notifications to this email address from now on. */
export function useMakeEmailPrimary({ userId }: { userId: number }) {
  const [makeEmailPrimary, { loading, error }] = useEmailMutation(
    MAKE_EMAIL_PRIMARY,
    'makeEmailPrimary',
    userId,
    { change: withPrimary },
  );
  return { makeEmailPrimary, loading, error };
}
