import { type ApolloClient, CombinedGraphQLErrors } from '@apollo/client';
import { retryUntilSuccess } from 'app/_helpers/retry';
import { refreshList } from 'app/graphql/client/refreshList';
import { addNewMessage } from './cacheUpdates';
import { GET_CHAT_MESSAGES, MESSAGE_PAGE_SIZE } from './gql/getChatMessages';
import { SEND_CHAT_MESSAGE } from './gql/sendChatMessage';
import type { Delivery } from './outbox';

/** A connection can die without closing, so the message is sent again after this time. */
const MAX_WAIT = 15_000;

/**
 * After this many failures while the server responds to other requests, the message is given up. It would block all
 * others.
 */
const MAX_FAILURES = 3;

/**
 * Sends a message and retries until the server has responded, however long the network is down. Returns the server's
 * reason if it rejects the message. A message may have arrived although its response was lost, so each retry first
 * looks for it in the history.
 */
export function deliverMessage(
  client: ApolloClient,
  roomId: number,
  { message: { uuid, content }, isRepeated, isCurrent }: Delivery,
) {
  let mayBeThere = isRepeated;
  let failures = 0;
  let failure: unknown;
  return retryUntilSuccess(async () => {
    if (mayBeThere && (await isInHistory(client, roomId, uuid))) return undefined;
    if (!isCurrent()) return undefined;
    if (failures === MAX_FAILURES) return failure;
    mayBeThere = true;
    try {
      await client.mutate({
        mutation: SEND_CHAT_MESSAGE,
        variables: { input: { roomId, uuid, content } },
        context: { fetchOptions: { signal: AbortSignal.timeout(MAX_WAIT) } },
        update: (_cache, { data }) => {
          if (data) addNewMessage({ client, roomId, newMessage: data.sendChatMessage });
        },
      });
      return undefined;
    } catch (error) {
      if (CombinedGraphQLErrors.is(error)) return error;
      if (navigator.onLine) failures += 1;
      failure = error;
      throw error;
    }
  });
}

async function isInHistory(client: ApolloClient, roomId: number, uuid: string) {
  const variables = { roomId, pageSize: MESSAGE_PAGE_SIZE };
  await refreshList(client, GET_CHAT_MESSAGES, variables);
  // Includes live messages that arrived during the request.
  const history = client.readQuery({ query: GET_CHAT_MESSAGES, variables })?.getChatMessages;
  return history?.messages.some((message) => message.uuid === uuid);
}
