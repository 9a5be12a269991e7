import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { getAuthHeaders } from 'app/_helpers/auth';
import { nextTry, tryNow } from 'app/_helpers/nextTry';
import type { AppSettings } from 'app/types/appSettings';
import { createClient } from 'graphql-ws';
import { onChange } from './changes';
import { announceReconnection } from './reconnection';

/** Normally the socket stands as soon as the first answer is here. After this long, a list may have missed news. */
const SOON = 1000;

/** How long the server may take to answer a sign of life. A line can die without a word. */
const LONGEST_SILENCE = 5000;

const PING = '{"type":"ping"}';

/** Derives both addresses of the GraphQL server and prepares the socket, which opens when it is first needed. */
export function getWSLink({ graphql_server }: AppSettings) {
  // Without a server yet (the phone apps that look for one first) nothing is ever sent.
  const { protocol, host } = new URL(graphql_server || window.location.href);
  const scheme = protocol === 'http:' ? 'ws' : 'wss';
  let hasBeenOpen = false;
  let isWanted = false;
  let firstAnswer: number | undefined;
  let silence = 0;
  let hasMissedNews = false;
  let isHearing = false;
  // Screens learn of much that the member does from the live event of it.
  onChange(() => {
    if (!isHearing) hasMissedNews = true;
  });
  const socket = createClient({
    url: `${scheme}://${host}/graphql`,
    lazy: true,
    // The keys stored at the moment of connecting count.
    connectionParams: getAuthHeaders,
    keepAlive: 15_000,
    retryAttempts: Number.POSITIVE_INFINITY,
    shouldRetry: () => true,
    retryWait: (retries) => nextTry(retries + 1),
    on: {
      connecting: () => {
        isWanted = true;
      },
      connected: (line) => {
        tryNow();
        hasMissedNews ||= hasBeenOpen || (firstAnswer !== undefined && Date.now() - firstAnswer > SOON);
        hasBeenOpen = true;
        // Its answer tells that the server has begun all subscriptions again, which leave before it. What is asked for
        // any earlier could miss what happens until then.
        window.setTimeout(() => (line as WebSocket).send(PING));
      },
      ping: (isFromServer) => {
        if (!isFromServer) silence = window.setTimeout(() => socket.terminate(), LONGEST_SILENCE);
      },
      pong: () => {
        window.clearTimeout(silence);
        if (hasMissedNews) announceReconnection();
        hasMissedNews = false;
        isHearing = true;
      },
      closed: () => {
        window.clearTimeout(silence);
        isHearing = false;
      },
    },
  });
  const noteAnswer = () => {
    if (isWanted) firstAnswer ??= Date.now();
  };
  return { wsLink: new GraphQLWsLink(socket), socket, noteAnswer, uri: `${protocol}//${host}/graphql` };
}
