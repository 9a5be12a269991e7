/*
 * Selects the fields of an `Attachment`, shared by the detail fragments of posts and comments.
 */
import { gql } from '@apollo/client';

export const ATTACHMENT_DETAILS_FIELDS = gql`
  fragment attachmentDetailsFields on Attachment {
    id
    name
    url
    note
    size
    extension
    thumbnailUrl
    type
    typeSpecificProps
    visible
    required
    draft
    inline
  }
`;
