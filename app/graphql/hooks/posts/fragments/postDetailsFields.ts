/*
 * Selects the full record of a post, which the post mutations return so that the cache gets every
 * changed field at once. The attachment fragment is included here. `lastCommentTimestamp` isn't
 * selected, so code that turns such a record into a list row has to supply it.
 */
import { gql } from '@apollo/client';
import { ATTACHMENT_DETAILS_FIELDS } from './attachmentDetailsFields';

export const POST_DETAILS_FIELDS = gql`
  ${ATTACHMENT_DETAILS_FIELDS}
  fragment postDetailsFields on Post {
    id
    content {
      id
      title
      form
      coverUrl
      attachments {
        ...attachmentDetailsFields
      }
      tags
      mentions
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
    form {
      id
      type
    }
    draft
    user {
      id
      avatarSrc
      displayName
    }
    createdTimestamp
    editedTimestamp
    prohibitComments
    totalLikes
    likedByMe
    shareable
    shareUrl
    subscribed
    bookmarked
    featured
    archived
    deleted
    totalComments
    requirementsMet
    prerequisitesCompleted
    type
    typeSpecificProps
    read
    isPrivate
    privatePostRecipients {
      id
      displayName
      avatarSrc
      email
    }
  }
`;
