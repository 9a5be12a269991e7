import { gql } from '@apollo/client';

/** What every change of a member's addresses answers. */
export const USER_EMAILS_FIELDS = gql`
  fragment userEmailsFields on User {
    id
    email
    emails {
      id
      address
      valid
      primary
      showInProfile
    }
  }
`;
