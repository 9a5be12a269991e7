import { gql, NetworkStatus, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetSearchResultsQuery, GetSearchResultsQueryVariables } from '__generated__/operations';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';

export const GET_SEARCH_RESULTS: TypedDocumentNode<GetSearchResultsQuery, GetSearchResultsQueryVariables> =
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
  const [searchLazily, { data, error, networkStatus, variables, refetch, fetchMore: fetchPage }] =
    useLazyQuery(GET_SEARCH_RESULTS, { fetchPolicy, notifyOnNetworkStatusChange: true });
  const list = (data as GetSearchResultsQuery | undefined)?.getSearchResults;

  const getSearchResults = useCallback(
    async (searchValue: string) => {
      await searchLazily({ variables: { input: { searchValue } } });
    },
    [searchLazily],
  );

  const fetchMore = useCallback(async () => {
    const searchValue = variables?.input?.searchValue;
    if (!list || searchValue === undefined) return;
    const { page, lastId } = list.cursor;
    await fetchPage({ variables: { input: { searchValue, cursor: { page, lastId } } } });
  }, [fetchPage, list, variables]);

  return {
    getSearchResults,
    fetchMore,
    loadingFetchMore: networkStatus === NetworkStatus.fetchMore,
    loading: networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.setVariables,
    error,
    data: (list?.results as SearchResult[] | undefined) ?? NO_RESULTS,
    hasMore: list?.cursor.hasMore ?? false,
    refetch,
  };
}
