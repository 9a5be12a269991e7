/*
 * Defines the paged history query of a room, which both the chat screen and the lookup before a
 * repeated send use.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetChatMessagesQuery, GetChatMessagesQueryVariables } from '__generated__/operations';
import { CHAT_MESSAGE_FIELDS } from './chatMessageFields';

/**
 * Both callers pass this size, so they ask with equal variables.
 */
export const MESSAGE_PAGE_SIZE = 50;

export const GET_CHAT_MESSAGES: TypedDocumentNode<GetChatMessagesQuery, GetChatMessagesQueryVariables> = gql`
  query GetChatMessages($roomId: Int!, $pageSize: Int, $cursor: CursorInput) {
    getChatMessages(roomId: $roomId, pageSize: $pageSize, cursor: $cursor) {
      messages {
        ...chatMessageFields
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
  ${CHAT_MESSAGE_FIELDS}
`;
