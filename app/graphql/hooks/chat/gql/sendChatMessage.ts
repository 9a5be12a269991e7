/*
 * Sends one message and returns it with the history's fields, so that deliverMessage can add the
 * answer to the cached list.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SendChatMessageMutation, SendChatMessageMutationVariables } from '__generated__/operations';
import { CHAT_MESSAGE_FIELDS } from './chatMessageFields';

/**
 * The input carries the sender's uuid, which stays the same for retries.
 */
export const SEND_CHAT_MESSAGE: TypedDocumentNode<SendChatMessageMutation, SendChatMessageMutationVariables> =
  gql`
  mutation SendChatMessage($input: SendChatMessageInput!) {
    sendChatMessage(input: $input) {
      ...chatMessageFields
    }
  }
  ${CHAT_MESSAGE_FIELDS}
`;
