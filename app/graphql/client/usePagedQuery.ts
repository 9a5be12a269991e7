import { NetworkStatus, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetListInput } from '__generated__/operations';
import { useCallback, useMemo } from 'react';
import { useReconnection } from './reconnection';
import { refreshList } from './refreshList';

interface Page {
  cursor: { page: number; lastId: number; hasMore: boolean };
}

/** A list that loads page by page; its root field needs the rule `pagedList` in the cache. */
export function usePagedQuery<Field extends string, Answer extends Page>(
  query: TypedDocumentNode<Record<Field, Answer>, { input: GetListInput }>,
  firstPage: Omit<GetListInput, 'cursor'>,
  fetchPolicy: WatchQueryFetchPolicy,
) {
  const key = JSON.stringify(firstPage);
  const input = useMemo(() => JSON.parse(key) as GetListInput, [key]);
  const {
    data,
    loading,
    error,
    networkStatus,
    refetch,
    fetchMore: fetchPage,
    client,
  } = useQuery(query, {
    variables: { input },
    fetchPolicy,
  });
  const [list] = Object.values<Answer>((data ?? {}) as Record<Field, Answer>);

  const fetchMore = useCallback(async () => {
    if (!list) return;
    const { page, lastId } = list.cursor;
    await fetchPage({ variables: { input: { ...input, cursor: { page, lastId } } } });
  }, [fetchPage, input, list]);

  const refresh = useCallback(() => refreshList(client, query, input), [client, input, query]);
  useReconnection(() => void refresh());

  return {
    list,
    loading,
    error,
    networkStatus,
    hasMore: list?.cursor.hasMore,
    loadingFetchMore: networkStatus === NetworkStatus.fetchMore,
    fetchMore,
    refetch,
    refresh,
  };
}
