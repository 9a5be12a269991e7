/*
 * Lists the fields that history, sending and live events all request, so that addNewMessage
 * receives the same shape from each source.
 */
import { gql } from '@apollo/client';

export const CHAT_MESSAGE_FIELDS = gql`
  fragment chatMessageFields on ChatMessage {
    id
    content
    timestamp
    uuid
    atoms {
      id
      type
      url
      name
      width
      height
      fileSize
      fileExtension
    }
    user {
      id
      displayName
      avatarSrc
    }
  }
`;
