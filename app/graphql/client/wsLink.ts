import { ApolloLink } from '@apollo/client';
import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { getAuthHeaders } from 'app/_helpers/auth';
import { backoff, retryNow } from 'app/_helpers/retry';
import type { AppSettings } from 'app/types/appSettings';
import { OperationTypeNode } from 'graphql';
import { createClient } from 'graphql-ws';
import { onMutation } from './pendingMutations';
import { announceReconnection } from './reconnection';

/**
 * The socket normally connects soon after the first response. If it takes longer than this, lists may have missed
 * live events.
 */
const SOON = 1000;

/** How long the server may take to reply to a ping. A connection can die without closing. */
const LONGEST_SILENCE = 5000;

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
  let firstAnswer: number | undefined;
  let silence = 0;
  let hasMissedNews = false;
  let isHearing = false;
  let line: WebSocket | undefined;
  let question: number | undefined;
  let owedAnswers = 0;
  // Sends a ping after the pending subscriptions. Its reply confirms that the server has started them all, so no live
  // events are missed from then on.
  const askWhetherAllBegan = () => {
    isHearing = false;
    if (!line || question !== undefined) return;
    owedAnswers += 1;
    question = window.setTimeout(() => {
      question = undefined;
      if (line?.readyState === WebSocket.OPEN) line.send(PING);
    });
  };
  // Many screens show a mutation's result only when its live event arrives. Before the subscriptions have started,
  // that event is missed.
  onMutation(() => {
    if (!isHearing) hasMissedNews = true;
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
        line = opened as WebSocket;
        retryNow();
        hasMissedNews ||= hasBeenOpen || (firstAnswer !== undefined && Date.now() - firstAnswer > SOON);
        hasBeenOpen = true;
        askWhetherAllBegan();
      },
      ping: (isFromServer) => {
        if (isFromServer) return;
        owedAnswers += 1;
        silence = window.setTimeout(() => socket.terminate(), LONGEST_SILENCE);
      },
      pong: (isFromServer) => {
        if (!isFromServer) return;
        window.clearTimeout(silence);
        owedAnswers -= 1;
        if (owedAnswers > 0) return;
        if (hasMissedNews) announceReconnection();
        hasMissedNews = false;
        isHearing = true;
      },
      closed: () => {
        window.clearTimeout(silence);
        window.clearTimeout(question);
        question = undefined;
        line = undefined;
        owedAnswers = 0;
        isHearing = false;
      },
    },
  });
  const noteAnswer = () => {
    if (isWanted) firstAnswer ??= Date.now();
  };
  const watched = new ApolloLink((operation, forward) => {
    if (operation.operationType === OperationTypeNode.SUBSCRIPTION) askWhetherAllBegan();
    return forward(operation);
  });
  return {
    wsLink: watched.concat(new GraphQLWsLink(socket)),
    socket,
    noteAnswer,
    uri: `${protocol}//${host}/graphql`,
  };
}
