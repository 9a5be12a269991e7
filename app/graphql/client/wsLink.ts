import { ApolloLink } from '@apollo/client';
import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { getAuthHeaders } from 'app/_helpers/auth';
import { nextTry, tryNow } from 'app/_helpers/nextTry';
import type { AppSettings } from 'app/types/appSettings';
import { OperationTypeNode } from 'graphql';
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
  let line: WebSocket | undefined;
  let question: number | undefined;
  let owedAnswers = 0;
  // The answer tells that the server has begun all subscriptions, which leave before the question. What is asked for any
  // earlier could miss what happens until then.
  const askWhetherAllBegan = () => {
    isHearing = false;
    if (!line || question !== undefined) return;
    owedAnswers += 1;
    question = window.setTimeout(() => {
      question = undefined;
      if (line?.readyState === WebSocket.OPEN) line.send(PING);
    });
  };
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
      connected: (opened) => {
        line = opened as WebSocket;
        tryNow();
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
