/*
 * Lets a component search on demand instead of on mount. The returned `search` resolves with the
 * raw response of its own call, while `data` holds the latest response converted by readEntities,
 * which is an empty list until something has been found.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { SearchType } from '__generated__/globalTypes';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { readEntities } from 'app/graphql/hooks/search/searchEntity';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback, useMemo } from 'react';
import { SEARCH } from './gql/search';

interface Options {
  type: SearchType;
  /** Limits the search to one room. */
  roomId?: number | '' | null;
  typeSpecificFilters?: Record<string, unknown> | null;
  fetchPolicy?: WatchQueryFetchPolicy;
}

export function useLazySearch({ roomId, type, fetchPolicy = 'cache-first', typeSpecificFilters }: Options) {
  const [searchLazily, { loading, error, data }] = useLazyQuery(SEARCH, { fetchPolicy });
  // Read when a search starts, so a filters object that is new in each render doesn't change
  // `search`. useCachedLazySearch builds its list anew whenever `search` changes.
  const filters = useLatest(typeSpecificFilters);
  const search = useCallback(
    (searchText: string) =>
      searchLazily({
        variables: {
          input: {
            searchText,
            type,
            ...(roomId ? { roomId } : {}),
            ...(filters.current ? { typeSpecificFilters: filters.current } : {}),
          },
        },
      }),
    [filters, roomId, searchLazily, type],
  );
  const entities = useMemo(() => readEntities(data?.search), [data]);
  return { search, loading, error, data: entities };
}
