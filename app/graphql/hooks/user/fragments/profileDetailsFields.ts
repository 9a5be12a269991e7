/*
 * GraphQL fragment with the profile fields of a `User`. Its `emails` and `groups` select the same
 * fields as `userEmailsFields` and `userGroupsFields`, so keep them in step.
 */
import { gql } from '@apollo/client';

export const PROFILE_DETAILS_FIELDS = gql`
  fragment profileDetailsFields on User {
    id
    avatarSrc
    displayName
    form {
      id
    }
    adminLevel
    backgroundUrl
    customFormFields
    alias
    email
    external
    firstName
    lastName
    localAuth
    emails {
      id
      address
      valid
      primary
      showInProfile
    }
    groups {
      id
      name
      description
      backgroundColor
      status
      isSystemGroup
    }
    disabled
    subscribed
  }
`;
