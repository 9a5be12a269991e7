/*
 * Shows one email address in a member's profile. The hook hands useEmailMutation the document, the
 * name of its result field and a function that computes the changed email data.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetShowEmailInProfileMutation,
  SetShowEmailInProfileMutationVariables,
} from '__generated__/operations';
import { USER_EMAILS_FIELDS } from 'app/graphql/hooks/user/fragments/userEmailsFields';
import { type EmailChange, useEmailMutation } from 'app/graphql/hooks/user/helpers/useEmailMutation';

export const SET_SHOW_EMAIL_IN_PROFILE: TypedDocumentNode<
  SetShowEmailInProfileMutation,
  SetShowEmailInProfileMutationVariables
> = gql`
  ${USER_EMAILS_FIELDS}
  mutation SetShowEmailInProfile($input: EmailInput!) {
    setShowEmailInProfile(input: $input) {
      ...userEmailsFields
    }
  }
`;

/**
 * Mirror image of withHidden: an entry is shown if it was shown before or matches the address.
 * With a hidden and b shown, showing a gives true for both; other hidden entries stay hidden.
 */
const withShown: EmailChange = ({ email, emails }, address) => ({
  email,
  emails: emails.map((entry) => ({
    ...entry,
    showInProfile: entry.showInProfile || entry.address === address,
  })),
});

/**
 * The primary email passes through unchanged; just the flags in the list differ.
 */
export function useSetShowEmailInProfile({ userId }: { userId: number }) {
  const [setShowEmailInProfile, { loading, error }] = useEmailMutation(
    SET_SHOW_EMAIL_IN_PROFILE,
    'setShowEmailInProfile',
    userId,
    { change: withShown },
  );
  return { setShowEmailInProfile, loading, error };
}
