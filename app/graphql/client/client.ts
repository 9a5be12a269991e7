import { ApolloClient, ApolloLink, HttpLink } from '@apollo/client';
import { ErrorLink } from '@apollo/client/link/error';
import { hasDirectives } from '@apollo/client/utilities/internal';
import { getAuthHeaders } from 'app/_helpers/auth';
import { goToLogout } from 'app/_helpers/auth/goToLogout';
import { onSessionChange } from 'app/_helpers/auth/sessionChange';
import { LocalStorageKey } from 'app/_helpers/hooks/useLocalStorage';
import { localState } from 'app/graphql/local';
import type { AppSettings } from 'app/types/appSettings';
import { OperationTypeNode } from 'graphql';
import { from, mergeMap, NEVER } from 'rxjs';
import { isSessionOver } from './errorHandling';
import { mutationQueue } from './mutationQueue';
import { OrderedCache } from './orderedCache';
import { markRefreshes } from './pagedList';
import { pendingMutations } from './pendingMutations';
import { makePersistor } from './persistor';
import { plainValues } from './plainValues';
import { onReconnection } from './reconnection';
import { retryLink } from './retryLink';
import { makeSharedRequests } from './sharedRequests';
import { threadInParts } from './threadInParts';
import { dataIdFromObject, typePolicies } from './typePolicies';
import { getWSLink } from './wsLink';

const endedSessions = new ErrorLink(({ error, operation }) => {
  if (isSessionOver(error)) goToLogout(operation.getContext().headers['x-zelto-session-key']);
});

/** Apollo's `SetContextLink` is asynchronous: React could start rendering the page before the request is sent. */
const sessionHeaders = new ApolloLink((operation, forward) => {
  operation.setContext(({ headers }) => ({ headers: { ...headers, ...getAuthHeaders() } }));
  return forward(operation);
});

/** Loads the REST link with the first document that needs it. */
const restRoutes = new ApolloLink((operation, forward) =>
  hasDirectives(['rest'], operation.query)
    ? from(import('./restLink')).pipe(mergeMap(({ restLink }) => restLink.request(operation, forward)))
    : forward(operation),
);

const TIDYING_INTERVAL = 600_000;

let disposePreviousClient: (() => void) | undefined;

/** Builds the client for the tenant's GraphQL server, with the persistor of its cache. */
export async function getClient(appSettings: AppSettings) {
  const cache = new OrderedCache({ typePolicies, dataIdFromObject });
  const persistor = makePersistor(cache);
  if (
    window.location.hostname === 'localhost' &&
    window.localStorage.getItem(LocalStorageKey.persist) === 'true'
  ) {
    await persistor.restore();
    persistor.resume();
  }

  const { wsLink, socket, noteResponse, uri } = getWSLink(appSettings);
  const httpLink = new HttpLink({
    uri: ({ operationName }) => `${uri}/graphql?op=${operationName}`,
    fetch: (...request) => fetch(...request).finally(noteResponse),
  });
  // Without this, retried or queued requests would be sent with the session keys of the next member.
  let hasEnded = false;
  onSessionChange(() => {
    hasEnded = true;
  });
  const ownSession = new ApolloLink((operation, forward) => (hasEnded ? NEVER : forward(operation)));
  const sharedRequests = makeSharedRequests();
  const client = new ApolloClient({
    cache,
    localState,
    // `sharedRequests` does this instead, and knows when a response is too old to be shared.
    queryDeduplication: false,
    link: ApolloLink.from([
      pendingMutations,
      mutationQueue,
      // Above `sessionHeaders`, so that each retry sends the current keys.
      retryLink,
      ownSession,
      sessionHeaders,
      endedSessions,
      sharedRequests.link,
      cache.link,
      markRefreshes,
      restRoutes,
      // Above `plainValues`, which would otherwise process the whole thread for each part.
      threadInParts,
      plainValues,
      ApolloLink.split(
        ({ operationType, getContext }) =>
          operationType === OperationTypeNode.SUBSCRIPTION || Boolean(getContext().useWS),
        wsLink,
        httpLink,
      ),
    ]),
  });

  // Frees the memory of Apollo's memoized results. Everything on screen is then read again, which only goes unnoticed
  // in a hidden page.
  const tidying = window.setInterval(() => {
    if (document.hidden) cache.clearMemoizedResults();
  }, TIDYING_INTERVAL);
  disposePreviousClient?.();
  const stopListening = [
    onReconnection(sharedRequests.forget),
    onSessionChange(() => {
      socket.terminate();
      sharedRequests.forget();
      void client.clearStore();
    }),
  ];
  disposePreviousClient = () => {
    window.clearInterval(tidying);
    for (const stop of stopListening) stop();
  };
  return { client, persistor };
}
