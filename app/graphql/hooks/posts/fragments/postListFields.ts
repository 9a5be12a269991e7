/*
 * Selects what a row in a list of posts needs. It leaves out the attachments, likes and form, but
 * adds `lastCommentTimestamp`, which the detail fragment lacks.
 */
import { gql } from '@apollo/client';

export const POST_LIST_FIELDS = gql`
  fragment postListFields on Post {
    id
    content {
      id
      title
      coverUrl
    }
    room {
      id
      name
      iconUrl
    }
    folder {
      id
      name
    }
    user {
      id
      avatarSrc
      displayName
    }
    deleted
    read
    bookmarked
    featured
    archived
    totalComments
    lastCommentTimestamp
    type
    typeSpecificProps
    isPrivate
    draft
    createdTimestamp
    editedTimestamp
  }
`;
