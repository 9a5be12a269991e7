import { gql } from '@apollo/client';

/** What all mutations of a member's groups return. */
export const USER_GROUPS_FIELDS = gql`
  fragment userGroupsFields on User {
    id
    groups {
      id
      name
      description
      backgroundColor
      status
      isSystemGroup
    }
  }
`;
