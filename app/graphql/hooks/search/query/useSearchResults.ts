import { gql, NetworkStatus, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetSearchResultsQuery, SearchResultsInput } from '__generated__/operations';
import { useLazyPagedQuery } from 'app/graphql/client/useLazyPagedQuery';
import { useCallback, useState } from 'react';

export const GET_SEARCH_RESULTS: TypedDocumentNode<GetSearchResultsQuery, { input: SearchResultsInput }> =
  gql`
  query GetSearchResults($input: SearchResultsInput) {
    getSearchResults(input: $input) {
      results
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`;

/** A post, member or room, with what its row shows; posts may leave out the kind. */
export type SearchResult = Record<string, unknown> & {
  id: number;
  typeSpecificProps?: (Record<string, unknown> & { listItemType?: 'post' | 'room' | 'user' }) | null;
};

const NO_RESULTS: SearchResult[] = [];

/** Runs the full search when it is told to, page by page. */
export function useSearchResults(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { held, networkStatus, getFirstPage, getNextPage, ...pages } = useLazyPagedQuery(
    GET_SEARCH_RESULTS,
    fetchPolicy,
  );
  const [searchValue, setSearchValue] = useState('');
  const getSearchResults = useCallback(
    async (value: string) => {
      setSearchValue(value);
      await getFirstPage({ input: { searchValue: value } });
    },
    [getFirstPage],
  );
  const fetchMore = useCallback(() => getNextPage({ input: { searchValue } }), [getNextPage, searchValue]);
  return {
    ...pages,
    getSearchResults,
    fetchMore,
    loading: networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.setVariables,
    data: (held?.results as SearchResult[] | undefined) ?? NO_RESULTS,
  };
}
