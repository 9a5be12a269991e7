import type { OperationVariables, TypedDocumentNode, WatchQueryFetchPolicy } from '@apollo/client';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';
import { laterPagesOf } from './laterPages';
import { useReconnection } from './reconnection';
import { refetchPages } from './refetchPages';
import { refreshList } from './refreshList';
import { listIn, type Page, useNextPage } from './useNextPage';

/** How many further pages are refetched with the first one: the last ones, where the member is reading. */
const REFETCHED_PAGES = 5;

/** A paged list that loads on demand. Each set of variables has its own list. */
export function useLazyPagedQuery<Answer extends Page, Variables extends OperationVariables>(
  query: TypedDocumentNode<Record<string, Answer>, Variables>,
  fetchPolicy: WatchQueryFetchPolicy,
) {
  const [run, { loading, error, data, networkStatus, client, refetch, ...state }] = useLazyQuery(query, {
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
  });
  const shown = state.variables as Variables;
  const list = listIn(query, data);
  const { getNextPage, loadingFetchMore } = useNextPage(query, shown);
  const refetchList = useCallback(
    async (firstPage: Variables) => {
      const response = await refreshList(client, query, firstPage);
      const pageCount = listIn(query, client.readQuery({ query, variables: firstPage }))?.cursor.page ?? 0;
      const laterPages = laterPagesOf(query, firstPage);
      laterPages.addNext(listIn(query, response)?.cursor);
      refetchPages(client, query, firstPage, laterPages.lastOf(pageCount, REFETCHED_PAGES));
      return response;
    },
    [client, query],
  );
  const getFirstPage = useCallback(
    async (firstPage: Variables) => {
      const isHeld =
        fetchPolicy === 'cache-first' && client.readQuery({ query, variables: firstPage }) !== null;
      await run({ variables: firstPage });
      // Shows the cached list at once and refetches it, since it may be stale.
      if (isHeld) void refetchList(firstPage);
    },
    [run, client, query, fetchPolicy, refetchList],
  );
  const refresh = useCallback(() => refetchList(shown), [refetchList, shown]);
  useReconnection(() => {
    if (list) void refresh();
  });
  return {
    list,
    isKnown: list !== undefined,
    loading: loading || loadingFetchMore,
    error,
    networkStatus,
    hasMore: list?.cursor.hasMore ?? false,
    loadingFetchMore,
    getFirstPage,
    getNextPage,
    refetch,
    refresh,
  };
}
