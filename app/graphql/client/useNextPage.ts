import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { getOperationAST, Kind } from 'graphql';
import { useCallback, useState } from 'react';
import { fetchPage } from './fetchPage';
import { laterPagesOf } from './laterPages';
import type { OrderedCache } from './orderedCache';
import { atCursor, type Cursor } from './pagedList';
import { pagedLists } from './typePolicies';

const PAGES_REMEMBERED = 20;

export interface Page {
  cursor: Cursor & { hasMore: boolean };
}

/**
 * Finds the list in a response. Throws if the field has no `pagedList` policy: without one, the cache would drop the
 * second page.
 */
export function listIn<Answer extends Page>(
  query: DocumentNode,
  data: Record<string, Answer> | null | undefined,
) {
  const field = rootFieldOf(query);
  if (!(field in pagedLists)) throw new Error(`${field} needs a policy in the pagedLists of typePolicies.ts`);
  return data?.[field];
}

function rootFieldOf(query: DocumentNode) {
  const [field] = getOperationAST(query)?.selectionSet.selections ?? [];
  return field?.kind === Kind.FIELD ? field.name.value : '';
}

/** Fetches the page after those in the cache. The variables of the first page identify the list. */
export function useNextPage<Answer extends Page, Variables extends OperationVariables>(
  query: TypedDocumentNode<Record<string, Answer>, Variables>,
  shown: Variables | undefined,
) {
  const client = useApolloClient();
  const [inFlight, setInFlight] = useState<string>();
  const getNextPage = useCallback(
    async (firstPage: Variables) => {
      const list = listIn(query, client.readQuery({ query, variables: firstPage }));
      if (!list) throw new Error('getNextPage needs the first page in the cache');
      const { page, lastId } = list.cursor;
      setInFlight(JSON.stringify(firstPage));
      const variables = atCursor(firstPage, { page, lastId });
      await fetchPage(client, { query, variables }).finally(() => setInFlight(undefined));
      laterPagesOf(query, firstPage).add({ page, lastId });
      // Apollo memoizes the list as it was before each page, which takes more memory than the posts themselves.
      if (page % PAGES_REMEMBERED === 0) (client.cache as OrderedCache).clearMemoizedResults();
    },
    [client, query],
  );
  return { getNextPage, loadingFetchMore: inFlight !== undefined && inFlight === JSON.stringify(shown) };
}
