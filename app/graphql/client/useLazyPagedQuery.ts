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
      await run({ variables: firstPage });
    },
    [run],
  );
  useReconnection(() => {
    if (held) void refreshList(client, query, shown);
  });
  return {
    held,
    loading: loading || loadingFetchMore,
    error,
    networkStatus,
    hasMore: held?.cursor.hasMore ?? false,
    loadingFetchMore,
    getFirstPage,
    getNextPage,
    refetch,
  };
}
