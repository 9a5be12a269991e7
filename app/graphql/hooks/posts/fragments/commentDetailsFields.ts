/*
 * Selects a comment with its author, likes and attachments. It brings the attachment fragment
 * along, so a document that includes this one needn't add it again.
 */
import { gql } from '@apollo/client';
import { ATTACHMENT_DETAILS_FIELDS } from './attachmentDetailsFields';

export const COMMENT_DETAILS_FIELDS = gql`
  ${ATTACHMENT_DETAILS_FIELDS}
  fragment commentDetailsFields on PostComment {
    id
    postId
    parentId
    content {
      id
      body
      attachments {
        ...attachmentDetailsFields
      }
    }
    createdTimestamp
    editedTimestamp
    totalLikes
    likedByMe
    user {
      id
      displayName
      avatarSrc
    }
    draft
    deleted
  }
`;
