import type { OperationVariables, TypedDocumentNode, WatchQueryFetchPolicy } from '@apollo/client';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';
import { useReconnection } from './reconnection';
import { refreshList } from './refreshList';
import { listIn, type Page, useNextPage } from './useNextPage';

/** A list that loads when it is asked for, and then page by page. Each set of variables has a list of its own. */
export function useLazyPagedQuery<Answer extends Page, Variables extends OperationVariables>(
  query: TypedDocumentNode<Record<string, Answer>, Variables>,
  fetchPolicy: WatchQueryFetchPolicy,
) {
  const [run, { loading, error, data, networkStatus, client, refetch, ...state }] = useLazyQuery(query, {
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
  });
  const shown = state.variables as Variables;
  const held = listIn(query, data);
  const { getNextPage, loadingFetchMore } = useNextPage(query, shown);
  const getFirstPage = useCallback(
    async (firstPage: Variables) => {
      const isHeld =
        fetchPolicy === 'cache-first' && client.readQuery({ query, variables: firstPage }) !== null;
      await run({ variables: firstPage });
      // What the cache has shows at once, but much may have happened since.
      if (isHeld) void refreshList(client, query, firstPage);
    },
    [run, client, query, fetchPolicy],
  );
  const refresh = useCallback(() => refreshList(client, query, shown), [client, query, shown]);
  useReconnection(() => {
    if (held) void refresh();
  });
  return {
    held,
    isKnown: held !== undefined,
    loading: loading || loadingFetchMore,
    error,
    networkStatus,
    hasMore: held?.cursor.hasMore ?? false,
    loadingFetchMore,
    getFirstPage,
    getNextPage,
    refetch,
    refresh,
  };
}
