import { NetworkStatus, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { ListCursorInput } from '__generated__/operations';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';
import { useReconnection } from './reconnection';
import { refreshList } from './refreshList';

interface Page {
  cursor: { page: number; lastId: number; hasMore: boolean };
}

/**
 * A list that loads when it is asked for, and then page by page. Each input has a list of its own in the cache; its root
 * field needs the rule `pagedList`.
 */
export function useLazyPagedQuery<
  Field extends string,
  Answer extends Page,
  Input extends { cursor?: ListCursorInput | null },
>(query: TypedDocumentNode<Record<Field, Answer>, { input: Input }>, fetchPolicy: WatchQueryFetchPolicy) {
  const [run, { loading, error, data, networkStatus, client, fetchMore, refetch, variables }] = useLazyQuery(
    query,
    { fetchPolicy, notifyOnNetworkStatusChange: true },
  );
  const held = answerIn(data as Record<Field, Answer> | undefined);

  const getFirstPage = useCallback(
    async (input: Omit<Input, 'cursor'>) => {
      await run({ variables: { input: input as Input } });
    },
    [run],
  );

  /** Asks for what comes after the pages that are held for this input. */
  const getNextPage = useCallback(
    async (input: Omit<Input, 'cursor'>) => {
      const answer = answerIn(client.readQuery({ query, variables: { input: input as Input } }));
      if (!answer) throw new Error('There is no first page yet.');
      const { page, lastId } = answer.cursor;
      await fetchMore({ variables: { input: { ...input, cursor: { page, lastId } } as Input } });
    },
    [client, fetchMore, query],
  );

  useReconnection(() => {
    if (held && variables?.input) void refreshList(client, query, variables.input);
  });

  return {
    held,
    loading,
    error,
    networkStatus,
    hasMore: held?.cursor.hasMore ?? false,
    loadingFetchMore: networkStatus === NetworkStatus.fetchMore,
    getFirstPage,
    getNextPage,
    refetch,
  };
}

function answerIn<Answer>(data: Record<string, Answer> | null | undefined) {
  return data ? Object.values<Answer>(data)[0] : undefined;
}
