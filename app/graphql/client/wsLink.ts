import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { getAuthHeaders } from 'app/_helpers/auth';
import { nextTry, tryNow } from 'app/_helpers/nextTry';
import type { AppSettings } from 'app/types/appSettings';
import { createClient } from 'graphql-ws';
import { announceReconnection } from './reconnection';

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
    retryWait: (retries) => nextTry(retries + 1),
    on: {
      connected: () => {
        tryNow();
        if (hasBeenOpen) announceReconnection();
        hasBeenOpen = true;
      },
    },
  });
  return { wsLink: new GraphQLWsLink(socket), socket, uri: `${protocol}//${host}/graphql` };
}
