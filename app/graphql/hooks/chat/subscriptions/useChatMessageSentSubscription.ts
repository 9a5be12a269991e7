/*
 * Listens for new messages of one room and passes each to addNewMessage, as deliverMessage does
 * with its own answers. Nothing is returned: components see a message through the cached history
 * that they watch.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type {
  ChatMessageSentSubscription,
  ChatMessageSentSubscriptionVariables,
} from '__generated__/operations';
import { addNewMessage } from 'app/graphql/hooks/chat/cacheUpdates';
import { CHAT_MESSAGE_FIELDS } from 'app/graphql/hooks/chat/gql/chatMessageFields';

export const CHAT_MESSAGE_SENT: TypedDocumentNode<
  ChatMessageSentSubscription,
  ChatMessageSentSubscriptionVariables
> = gql`
  subscription ChatMessageSent($roomId: Int) {
    chatMessageSent(roomId: $roomId) {
      ...chatMessageFields
      room {
        id
      }
    }
  }
  ${CHAT_MESSAGE_FIELDS}
`;

/** Adds new messages of a room to its history. */
export function useChatMessageSentSubscription({ roomId }: { roomId: number }) {
  // Without ignoreResults, each event would also render the component that uses this hook, in
  // addition to the change of the history.
  useSubscription(CHAT_MESSAGE_SENT, {
    variables: { roomId },
    ignoreResults: true,
    onData: ({ client, data: { data } }) => {
      // Data is missing if an event brings only errors.
      if (data) addNewMessage({ client, roomId, newMessage: data.chatMessageSent });
    },
  });
}
