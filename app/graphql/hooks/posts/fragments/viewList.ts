/*
 * Selects a total and the single views with their users.
 */
import { gql } from '@apollo/client';

export const VIEW_LIST = gql`
  fragment viewList on ViewList {
    total
    views {
      user {
        id
        displayName
      }
      timestamp
      sinceEdit
    }
  }
`;
