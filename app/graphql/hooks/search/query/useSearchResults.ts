/*
 * Runs the full search and exposes its rows as one growing list. A search stores its value and
 * requests the first page; fetching more and refreshing then reuse that value, so callers pass it
 * only once. Paging and the list itself are left to useLazyPagedQuery.
 */
import { gql, NetworkStatus, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import type { GetSearchResultsQuery, SearchResultsInput } from '__generated__/operations';
import { refreshList } from 'app/graphql/client/refreshList';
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

/** A post, member or room with the data of its row. Posts may leave out the type. */
export type SearchResult = Record<string, unknown> & {
  id: number;
  typeSpecificProps?: (Record<string, unknown> & { listItemType?: 'post' | 'room' | 'user' }) | null;
};

/**
 * One shared array, so that `data` keeps its identity between renders while there is no list.
 */
const NO_RESULTS: SearchResult[] = [];

/** Runs the full search on demand, page by page. */
export function useSearchResults(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const client = useApolloClient();
  const { list, networkStatus, getFirstPage, getNextPage, ...pages } = useLazyPagedQuery(
    GET_SEARCH_RESULTS,
    fetchPolicy,
  );
  const [searchValue, setSearchValue] = useState('');
  const getSearchResults = useCallback(
    async (value: string) => {
      // Set before the request, so `searchedFor` already names the new search while its first page
      // is loading.
      setSearchValue(value);
      await getFirstPage({ input: { searchValue: value } });
    },
    [getFirstPage],
  );
  // Must pass the same input as getSearchResults, since the variables identify the list to
  // refresh.
  const refresh = useCallback(
    () => refreshList(client, GET_SEARCH_RESULTS, { input: { searchValue } }),
    [client, searchValue],
  );
  // Bound to the value of the render that created it, so use the function returned after a new
  // search has rendered.
  const fetchMore = useCallback(() => getNextPage({ input: { searchValue } }), [getNextPage, searchValue]);
  return {
    ...pages,
    getSearchResults,
    fetchMore,
    refresh,
    /** The value of the last search. */
    searchedFor: searchValue,
    isAnswered: list !== undefined,
    loading: networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.setVariables,
    data: (list?.results as SearchResult[] | undefined) ?? NO_RESULTS,
  };
}
