/*
 * Selects a page of tasks and the cursor that tells where the next page starts and whether there
 * is one.
 */
import { gql } from '@apollo/client';

export const TASK_LIST = gql`
  fragment taskList on TaskList {
    posts {
      id
      content {
        id
        title
        form
      }
      folder {
        id
        name
      }
      room {
        id
        name
      }
      typeSpecificProps
    }
    cursor {
      page
      lastId
      hasMore
    }
  }
`;
