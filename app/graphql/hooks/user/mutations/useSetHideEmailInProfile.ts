/*
 * Hides one email address in a member's profile. The hook hands useEmailMutation the document, the
 * name of its result field and a function that computes the changed email data.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetHideEmailInProfileMutation,
  SetHideEmailInProfileMutationVariables,
} from '__generated__/operations';
import { USER_EMAILS_FIELDS } from 'app/graphql/hooks/user/fragments/userEmailsFields';
import { type EmailChange, useEmailMutation } from 'app/graphql/hooks/user/helpers/useEmailMutation';

export const SET_HIDE_EMAIL_IN_PROFILE: TypedDocumentNode<
  SetHideEmailInProfileMutation,
  SetHideEmailInProfileMutationVariables
> = gql`
  ${USER_EMAILS_FIELDS}
  mutation SetHideEmailInProfile($input: EmailInput!) {
    setHideEmailInProfile(input: $input) {
      ...userEmailsFields
    }
  }
`;

/**
 * Builds new entries and clears the flag where the address matches exactly. With a and b both
 * shown, hiding a gives a false and b true; an entry that was hidden stays hidden.
 */
const withHidden: EmailChange = ({ email, emails }, address) => ({
  email,
  emails: emails.map((entry) => ({
    ...entry,
    showInProfile: entry.showInProfile && entry.address !== address,
  })),
});

export function useSetHideEmailInProfile({ userId }: { userId: number }) {
  // The string must equal the field selected in the mutation above.
  const [setHideEmailInProfile, { loading, error }] = useEmailMutation(
    SET_HIDE_EMAIL_IN_PROFILE,
    'setHideEmailInProfile',
    userId,
    { change: withHidden },
  );
  return { setHideEmailInProfile, loading, error };
}
