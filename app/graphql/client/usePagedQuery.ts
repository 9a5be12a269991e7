import { NetworkStatus, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetListInput } from '__generated__/operations';
import { getOperationAST } from 'graphql';
import { useCallback, useMemo, useRef } from 'react';
import { laterPagesOf } from './laterPages';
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
    observable,
  } = useQuery(query, {
    variables: { input },
    fetchPolicy,
  });
  const [list] = Object.values<Answer>((data ?? {}) as Record<Field, Answer>);

  const laterPages = laterPagesOf(`${getOperationAST(query)?.name?.value} ${key}`, input.pageSize ?? 0);
  // Asked for twice, the page would come but not show.
  const pageUnderway = useRef<Promise<void>>(undefined);
  const fetchMore = useCallback(async () => {
    if (!list) return;
    const { page, lastId } = list.cursor;
    const variables = { input: { ...input, cursor: { page, lastId } } };
    pageUnderway.current ??= fetchPage({ variables })
      .then(() => laterPages.add({ page, lastId }))
      .finally(() => {
        pageUnderway.current = undefined;
        // What else has changed the list meanwhile was kept back, and is lost if the page adds nothing to it.
        observable.reobserve().catch(() => undefined);
      });
    await pageUnderway.current;
  }, [fetchPage, input, list, laterPages, observable]);

  const refresh = useCallback(async () => {
    const answer = await refreshList(client, query, input);
    const [first] = Object.values<Answer>(answer ?? {});
    if (first) laterPages.add(first.cursor);
    laterPages.outdate();
    return answer !== undefined;
  }, [client, input, query, laterPages]);
  useReconnection(() => void refresh());

  /**
   * Asks for the rows from `first` to `last` again where a refresh has not: their records follow, the list stays as it
   * is. Another visit asks anew for what fails.
   */
  const checkRows = useCallback(
    (ids: readonly number[], first: number, last: number) => {
      for (const cursor of laterPages.takeOutdated(ids, first, last)) {
        const variables = { input: { ...input, cursor } };
        client.query({ query, variables, fetchPolicy: 'network-only' }).catch(() => undefined);
      }
    },
    [client, input, query, laterPages],
  );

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
    checkRows,
  };
}
