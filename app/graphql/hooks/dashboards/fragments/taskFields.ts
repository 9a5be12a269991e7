/*
 * Selects the fields of one task, which is a post with its folder and room.
 */
import { gql } from '@apollo/client';

export const TASK_FIELDS = gql`
  fragment taskFields on Post {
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
`;
