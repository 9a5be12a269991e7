import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { getAuthHeaders } from 'app/_helpers/auth';
import type { AppSettings } from 'app/types/appSettings';
import { createClient } from 'graphql-ws';
import { announceReconnection } from './reconnection';

const LONGEST_WAIT = 30_000;

/** Derives both addresses of the GraphQL server and prepares the socket, which opens when it is first needed. */
export function getWSLink({ graphql_server }: AppSettings) {
  // Without a server yet (the phone apps that look for one first) nothing is ever sent.
  const { protocol, host } = new URL(graphql_server || window.location.href);
  const scheme = protocol === 'http:' ? 'ws' : 'wss';
  let hasBeenOpen = false;
  const socket = createClient({
    url: `${scheme}://${host}/graphql`,
    lazy: true,
    // The keys stored at the moment of connecting count.
    connectionParams: getAuthHeaders,
    keepAlive: 15_000,
    retryAttempts: Number.POSITIVE_INFINITY,
    shouldRetry: () => true,
    retryWait: (attempt) =>
      new Promise((over) => {
        const pause = Math.min(1000 * 2 ** attempt, LONGEST_WAIT) * (0.5 + Math.random() / 2);
        const timer = window.setTimeout(over, pause);
        const connectNow = () => {
          window.clearTimeout(timer);
          over();
        };
        window.addEventListener('online', connectNow, { once: true });
      }),
    on: {
      connected: () => {
        if (hasBeenOpen) announceReconnection();
        hasBeenOpen = true;
      },
    },
  });
  return { wsLink: new GraphQLWsLink(socket), socket, uri: `${protocol}//${host}/graphql` };
}
