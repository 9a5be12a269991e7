/*
 * Shows one list through `useQuery`, extends it with `useNextPage` and renews it with
 * `refreshList`. All three find it by the same first-page variables. A refresh, also run after a
 * reconnection, requests the first page and marks the later ones stale; those are refetched once
 * `checkRows` reports their rows.
 */
import type { OperationVariables, TypedDocumentNode, WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useCallback, useMemo } from 'react';
import { laterPagesOf } from './laterPages';
import { useReconnection } from './reconnection';
import { refetchPages } from './refetchPages';
import { refreshList } from './refreshList';
import { listIn, type Page, useNextPage } from './useNextPage';

/**
 * A list that loads page by page. Its field returns a `cursor` beside the rows. To load a list on demand, use
 * `useLazyPagedQuery`.
 */
export function usePagedQuery<Answer extends Page, Variables extends OperationVariables>(
  query: TypedDocumentNode<Record<string, Answer>, Variables>,
  firstPage: NoInfer<Variables>,
  fetchPolicy: WatchQueryFetchPolicy,
) {
  const key = JSON.stringify(firstPage);
  // Parsing the key gives an object that changes only when the content does. A caller can
  // therefore pass a new literal on each render without renewing the callbacks below.
  const variables = useMemo(() => JSON.parse(key) as Variables, [key]);
  const { data, loading, error, networkStatus, refetch, client } = useQuery(query, {
    variables,
    fetchPolicy,
  });
  const list = listIn(query, data);

  const laterPages = useMemo(() => laterPagesOf(query, variables), [query, variables]);
  const { getNextPage, loadingFetchMore } = useNextPage(query, variables);
  const isKnown = list !== undefined;
  const fetchMore = useCallback(async () => {
    // `getNextPage` throws when the first page isn't in the cache, so a call before the list is
    // known does nothing.
    if (isKnown) await getNextPage(variables);
  }, [getNextPage, variables, isKnown]);

  const refresh = useCallback(async () => {
    const response = await refreshList(client, query, variables);
    laterPages.addNext(listIn(query, response)?.cursor);
    laterPages.markStale();
    // False means that `refreshList` gave no response. The later pages are marked stale even then.
    return response !== undefined;
  }, [client, variables, query, laterPages]);
  useReconnection(() => void refresh());

  /** Refetches the rows from `first` to `last` if their pages are stale. */
  const checkRows = useCallback(
    (ids: readonly number[], first: number, last: number) => {
      refetchPages(client, query, variables, laterPages.takeStale(ids, first, last));
    },
    [client, variables, query, laterPages],
  );

  return {
    list,
    loading: loading || loadingFetchMore,
    error,
    networkStatus,
    hasMore: list?.cursor.hasMore,
    loadingFetchMore,
    fetchMore,
    refetch,
    refresh,
    checkRows,
  };
}
