import { ApolloLink } from '@apollo/client';
import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { afterPaint } from 'app/_helpers/afterPaint';
import { getAuthHeaders } from 'app/_helpers/auth';
import { backoff, retryNow } from 'app/_helpers/retry';
import type { AppSettings } from 'app/types/appSettings';
import { OperationTypeNode } from 'graphql';
import { createClient } from 'graphql-ws';
import { finalize, mergeMap, Observable } from 'rxjs';
import { onMutation } from './pendingMutations';
import { announceReconnection } from './reconnection';

/**
 * The socket normally connects soon after the first response. If it takes longer than this, lists may have missed
 * live events.
 */
const SOON = 1000;

/** How long the server may take to reply to a ping. A connection can die without closing. */
const PONG_TIMEOUT = 5000;

const PING = '{"type":"ping"}';

/**
 * Derives the HTTP and WebSocket URLs of the GraphQL server, and creates the socket, which connects when it is first
 * needed.
 */
export function getWSLink({ graphql_server }: AppSettings) {
  // A phone app that has no tenant yet has no server, and sends nothing.
  const { protocol, host } = new URL(graphql_server || window.location.href);
  const scheme = protocol === 'http:' ? 'ws' : 'wss';
  let hasBeenOpen = false;
  let isWanted = false;
  let firstResponse: number | undefined;
  let pongTimer = 0;
  let hasMissedEvents = false;
  let isSubscribed = false;
  let unsentSubscriptions = 0;
  let connection: WebSocket | undefined;
  let pingTimer: number | undefined;
  let pendingPongs = 0;
  // Sends a ping after the pending subscriptions. Its reply confirms that the server has started them all, so no live
  // events are missed from then on.
  const confirmSubscriptions = () => {
    isSubscribed = false;
    if (!connection || pingTimer !== undefined) return;
    pendingPongs += 1;
    pingTimer = window.setTimeout(() => {
      pingTimer = undefined;
      if (connection?.readyState === WebSocket.OPEN) connection.send(PING);
    });
  };
  // Many screens show a mutation's result only when its live event arrives. Before the subscriptions have started,
  // that event is missed.
  onMutation(() => {
    if (!isSubscribed) hasMissedEvents = true;
  });
  const socket = createClient({
    url: `${scheme}://${host}/graphql`,
    lazy: true,
    // Called on each connection, so that it sends the current keys.
    connectionParams: getAuthHeaders,
    keepAlive: 15_000,
    retryAttempts: Number.POSITIVE_INFINITY,
    shouldRetry: () => true,
    retryWait: (retries) => backoff(retries + 1),
    on: {
      connecting: () => {
        isWanted = true;
      },
      connected: (opened) => {
        connection = opened as WebSocket;
        retryNow();
        hasMissedEvents ||= hasBeenOpen || (firstResponse !== undefined && Date.now() - firstResponse > SOON);
        hasBeenOpen = true;
        confirmSubscriptions();
      },
      ping: (isFromServer) => {
        if (isFromServer) return;
        pendingPongs += 1;
        pongTimer = window.setTimeout(() => socket.terminate(), PONG_TIMEOUT);
      },
      pong: (isFromServer) => {
        if (!isFromServer) return;
        window.clearTimeout(pongTimer);
        pendingPongs -= 1;
        if (pendingPongs > 0 || unsentSubscriptions > 0) return;
        if (hasMissedEvents) announceReconnection();
        hasMissedEvents = false;
        isSubscribed = true;
      },
      closed: () => {
        window.clearTimeout(pongTimer);
        window.clearTimeout(pingTimer);
        pingTimer = undefined;
        connection = undefined;
        pendingPongs = 0;
        isSubscribed = false;
      },
    },
  });
  const noteResponse = () => {
    if (isWanted) firstResponse ??= Date.now();
  };
  // Starts subscriptions after the page has painted, since a chat alone needs three.
  const lateSubscriptions = new ApolloLink((operation, forward) => {
    if (operation.operationType !== OperationTypeNode.SUBSCRIPTION) return forward(operation);
    const painted = new Observable<void>((observer) => {
      isSubscribed = false;
      unsentSubscriptions += 1;
      return afterPaint(() => {
        observer.next();
        observer.complete();
      });
    });
    return painted.pipe(
      finalize(() => {
        unsentSubscriptions -= 1;
        confirmSubscriptions();
      }),
      mergeMap(() => forward(operation)),
    );
  });
  return {
    wsLink: lateSubscriptions.concat(new GraphQLWsLink(socket)),
    socket,
    noteResponse,
    uri: `${protocol}//${host}/graphql`,
  };
}
