import type { ApolloClient, Reference } from '@apollo/client';
import { changeInOrder } from 'app/graphql/client/orderedCache';

interface NewMessage {
  client: Pick<ApolloClient, 'cache'>;
  roomId: number;
  /** Its record must already be in the cache, from a response or a live event. */
  newMessage: { id: number };
}

interface History {
  getChatMessages: { messages: readonly Reference[] };
}

/**
 * Adds a message to its room's history, if it isn't there yet. Sorted by id, since responses and live events can
 * arrive out of order: the chat reads the same on every screen.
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
          const index = messages.findLastIndex((message) => idOf(message) < newMessage.id) + 1;
          return { ...history, messages: messages.toSpliced(index, 0, added) };
        },
      },
    }),
  );
}
