import type {
  ApolloClient,
  DocumentNode,
  ObservableQuery,
  OperationVariables,
  TypedDocumentNode,
  WatchQueryFetchPolicy,
} from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useMemo, useSyncExternalStore } from 'react';

/** Watches one query for any number of components. */
interface Watcher<Data> {
  follow: (listener: () => void) => () => void;
  read: () => ObservableQuery.Result<Data>;
  refetch: () => Promise<unknown>;
}

/** The watchers of a client, by document and then by variables and fetch policy. */
type Watchers = Map<DocumentNode, Map<string, Watcher<unknown>>>;

const watchers = new WeakMap<ApolloClient, Watchers>();

interface Options<Variables> {
  variables?: Variables;
  fetchPolicy?: WatchQueryFetchPolicy;
  skip?: boolean;
}

/**
 * Like `useQuery`, for queries that many components of a page use. Dozens need the signed-in member, and everything
 * on a room's page needs the room. They share one watcher, so another component costs almost nothing.
 */
export function useSharedQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  { variables, fetchPolicy, skip = false }: Options<Variables> = {},
) {
  const client = useApolloClient();
  const key = JSON.stringify([variables, fetchPolicy]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `key` contains the variables and the fetch policy
  const watcher = useMemo(
    () => (skip ? undefined : watcherOf(client, key, { query, variables, fetchPolicy })),
    [client, query, key, skip],
  );
  const result = useSyncExternalStore(
    useCallback((listener) => watcher?.follow(listener) ?? doNothing, [watcher]),
    () => watcher?.read(),
  );
  return {
    loading: result?.loading ?? false,
    error: result?.error,
    data: result?.data as Data | undefined,
    refetch: watcher?.refetch ?? noRefetch,
  };
}

const doNothing = () => undefined;
const noRefetch = async () => undefined;

interface QueryOptions<Data, Variables> {
  query: TypedDocumentNode<Data, Variables>;
  variables?: Variables;
  fetchPolicy?: WatchQueryFetchPolicy;
}

function watcherOf<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  key: string,
  options: QueryOptions<Data, Variables>,
) {
  const ofClient = watchers.get(client) ?? startWatching(client);
  const ofQuery = ofClient.get(options.query) ?? new Map<string, Watcher<unknown>>();
  ofClient.set(options.query, ofQuery);
  const known = ofQuery.get(key) as Watcher<Data> | undefined;
  // After an error, the next component that mounts sends the query again.
  if (known && !known.read().error) return known;
  const watcher = watch(client, options);
  ofQuery.set(key, watcher as Watcher<unknown>);
  return watcher;
}

function startWatching(client: ApolloClient) {
  const ofClient: Watchers = new Map();
  watchers.set(client, ofClient);
  // Watchers of the previous session have lost their data, and wouldn't refetch it.
  client.onClearStore(async () => ofClient.clear());
  return ofClient;
}

function watch<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  options: QueryOptions<Data, Variables>,
): Watcher<Data> {
  const observable = client.watchQuery(options as ApolloClient.WatchQueryOptions<Data, Variables>);
  const listeners = new Set<() => void>();
  let subscription: { unsubscribe: () => void } | undefined;
  let shown: ObservableQuery.Result<Data> | undefined;
  return {
    read: () => {
      const result = observable.getCurrentResult();
      // Keeps showing the error during a retry, until it succeeds.
      return result.loading && shown?.error ? shown : result;
    },
    refetch: () => observable.refetch(),
    follow: (listener) => {
      listeners.add(listener);
      subscription ??= observable.subscribe((result) => {
        shown = result;
        for (const notify of listeners) notify();
      });
      return () => {
        listeners.delete(listener);
        // Waits a moment, since a component on the next page may need the same query.
        window.setTimeout(() => {
          if (listeners.size > 0) return;
          subscription?.unsubscribe();
          subscription = undefined;
        });
      };
    },
  };
}
