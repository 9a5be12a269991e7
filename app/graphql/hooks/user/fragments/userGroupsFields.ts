import { gql } from '@apollo/client';

/** What every change of a member's groups answers. */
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
