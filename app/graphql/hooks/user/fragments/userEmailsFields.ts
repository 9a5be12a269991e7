import { gql } from '@apollo/client';

/** What all mutations of a member's email addresses return. */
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
