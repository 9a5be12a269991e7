import type { ApolloClient, Reference } from '@apollo/client';
import { changeInOrder } from 'app/graphql/client/orderedCache';

interface NewMessage {
  client: Pick<ApolloClient, 'cache'>;
  roomId: number;
  /** The cache has taken its record over from the answer or event already. */
  newMessage: { id: number };
}

interface History {
  getChatMessages: { messages: readonly Reference[] };
}

/**
 * Puts a message into its room's history, once, wherever it comes from. Answers and events may overtake each other, so
 * it takes its place by its id: the chat reads the same on every screen.
 */
export function addNewMessage({ client, roomId, newMessage }: NewMessage) {
  changeInOrder(client.cache, (cache) =>
    cache.modify<History>({
      fields: {
        getChatMessages: (history, { storeFieldName, toReference, readField }) => {
          const added = toReference({ __typename: 'ChatMessage', id: newMessage.id });
          if (!storeFieldName.endsWith(`"roomId":${roomId}}`) || !('messages' in history) || !added)
            return history;
          const idOf = (message: Reference) => readField<number>('id', message) ?? 0;
          const { messages } = history;
          if (messages.some((message) => idOf(message) === newMessage.id)) return history;
          const place = messages.findLastIndex((message) => idOf(message) < newMessage.id) + 1;
          return { ...history, messages: messages.toSpliced(place, 0, added) };
        },
      },
    }),
  );
}
