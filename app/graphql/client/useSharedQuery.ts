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

/** Follows one query for any number of components. */
interface Watcher<Data> {
  follow: (listener: () => void) => () => void;
  read: () => ObservableQuery.Result<Data>;
  refetch: () => Promise<unknown>;
}

/** The watchers of one client, each under its document and what is asked of it. */
type Watchers = Map<DocumentNode, Map<string, Watcher<unknown>>>;

const watchers = new WeakMap<ApolloClient, Watchers>();

interface Options<Variables> {
  variables?: Variables;
  fetchPolicy?: WatchQueryFetchPolicy;
  skip?: boolean;
}

/**
 * What `useQuery` gives, for what many components of a page ask. Dozens ask who is signed in and what is hidden, and
 * everything on a room's page asks for the room; following such an answer together costs them next to nothing.
 */
export function useSharedQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  { variables, fetchPolicy, skip = false }: Options<Variables> = {},
) {
  const client = useApolloClient();
  const key = JSON.stringify([variables, fetchPolicy]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for the rest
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
    refetch: watcher?.refetch ?? nothingToAsk,
  };
}

const doNothing = () => undefined;
const nothingToAsk = async () => undefined;

interface Question<Data, Variables> {
  query: TypedDocumentNode<Data, Variables>;
  variables?: Variables;
  fetchPolicy?: WatchQueryFetchPolicy;
}

function watcherOf<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  key: string,
  question: Question<Data, Variables>,
) {
  const ofClient = watchers.get(client) ?? startWatching(client);
  const ofQuery = ofClient.get(question.query) ?? new Map<string, Watcher<unknown>>();
  ofClient.set(question.query, ofQuery);
  const known = ofQuery.get(key) as Watcher<Data> | undefined;
  // After a failure the next component to ask tries again.
  if (known && !known.read().error) return known;
  const watcher = watch(client, question);
  ofQuery.set(key, watcher as Watcher<unknown>);
  return watcher;
}

function startWatching(client: ApolloClient) {
  const ofClient: Watchers = new Map();
  watchers.set(client, ofClient);
  // What was watched before then has no answer any more, and asks for none.
  client.onClearStore(async () => ofClient.clear());
  return ofClient;
}

function watch<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  question: Question<Data, Variables>,
): Watcher<Data> {
  const observable = client.watchQuery(question as ApolloClient.WatchQueryOptions<Data, Variables>);
  const listeners = new Set<() => void>();
  let subscription: { unsubscribe: () => void } | undefined;
  let shown: ObservableQuery.Result<Data> | undefined;
  return {
    read: () => {
      const result = observable.getCurrentResult();
      // Nobody is told of another try of what has failed before it succeeds.
      return result.loading && shown?.error ? shown : result;
    },
    refetch: () => observable.refetch(),
    follow: (listener) => {
      listeners.add(listener);
      subscription ??= observable.subscribe((result) => {
        shown = result;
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
