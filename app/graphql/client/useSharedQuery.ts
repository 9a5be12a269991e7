import type {
  ApolloClient,
  DocumentNode,
  ObservableQuery,
  OperationVariables,
  TypedDocumentNode,
} from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useMemo, useSyncExternalStore } from 'react';

/** Follows one query for any number of components. */
interface Watcher<Data> {
  follow: (listener: () => void) => () => void;
  read: () => ObservableQuery.Result<Data>;
}

const watchers = new WeakMap<ApolloClient, Map<DocumentNode, Watcher<unknown>>>();

interface Options {
  skip?: boolean;
}

/**
 * What `useQuery` gives for a query without variables. Dozens of components on each page ask who is signed in and what
 * is hidden; following such an answer together costs them next to nothing.
 */
export function useSharedQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  { skip = false }: Options = {},
) {
  const client = useApolloClient();
  const watcher = useMemo(() => (skip ? undefined : watcherOf(client, query)), [client, query, skip]);
  const result = useSyncExternalStore(
    useCallback((listener) => watcher?.follow(listener) ?? doNothing, [watcher]),
    () => watcher?.read(),
  );
  return { loading: result?.loading ?? false, error: result?.error, data: result?.data as Data | undefined };
}

const doNothing = () => undefined;

function watcherOf<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
) {
  const ofClient = watchers.get(client) ?? startWatching(client);
  const known = ofClient.get(query) as Watcher<Data> | undefined;
  // After a failure the next component to ask tries again.
  if (known && !known.read().error) return known;
  const watcher = watch(client, query);
  ofClient.set(query, watcher as Watcher<unknown>);
  return watcher;
}

function startWatching(client: ApolloClient) {
  const ofClient = new Map<DocumentNode, Watcher<unknown>>();
  watchers.set(client, ofClient);
  // What was watched before then has no answer any more, and asks for none.
  client.onClearStore(async () => ofClient.clear());
  return ofClient;
}

function watch<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
): Watcher<Data> {
  const observable = client.watchQuery({ query } as ApolloClient.WatchQueryOptions<Data, Variables>);
  const listeners = new Set<() => void>();
  let subscription: { unsubscribe: () => void } | undefined;
  return {
    read: () => observable.getCurrentResult(),
    follow: (listener) => {
      listeners.add(listener);
      subscription ??= observable.subscribe(() => {
        for (const tell of listeners) tell();
      });
      return () => {
        listeners.delete(listener);
        // Whoever follows a moment later, as on the next page, finds it still watched.
        window.setTimeout(() => {
          if (listeners.size > 0) return;
          subscription?.unsubscribe();
          subscription = undefined;
        });
      };
    },
  };
}
