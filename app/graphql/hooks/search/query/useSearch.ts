/*
 * Sends the shared search query while rendering, so new options lead to a new request without a
 * call, unlike useLazySearch. The server's results pass through readEntities.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { SearchByTypeInput } from '__generated__/operations';
import { readEntities } from 'app/graphql/hooks/search/searchEntity';
import { useMemo } from 'react';
import { SEARCH } from './gql/search';

/** Searches when the component mounts and whenever the options change. */
export function useSearch(
  { roomId, type, searchText, typeSpecificFilters }: SearchByTypeInput,
  fetchPolicy: WatchQueryFetchPolicy = 'cache-first',
) {
  const { loading, error, data } = useQuery(SEARCH, {
    variables: { input: { roomId, type, searchText, typeSpecificFilters } },
    fetchPolicy,
  });
  // Converted once per response, so the list keeps its identity between renders.
  const entities = useMemo(() => readEntities(data?.search), [data]);
  return { loading, error, data: entities };
}
