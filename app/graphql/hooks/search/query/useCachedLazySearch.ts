import type { SearchType } from '__generated__/globalTypes';
import { afterPaint } from 'app/_helpers/afterPaint';
import { makeCachedSearch } from 'app/graphql/hooks/search/cachedSearch';
import { readEntities, type SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { useCallback, useEffect, useMemo } from 'react';
import { useLazySearch } from './useLazySearch';

interface Options {
  type: SearchType;
  roomId?: number | '' | null;
  /** If false, the search never finds anything. */
  preFetch: boolean;
}

/** For menus that search on every key press, such as those for "@" and "#" in the editor. */
export function useCachedLazySearch({ roomId, type, preFetch }: Options) {
  const { search } = useLazySearch({ roomId, type });
  // Each room and type has its own list.
  const lookUp = useMemo(
    () => makeCachedSearch(async (text) => readEntities((await search(text)).search)),
    [search],
  );
  useEffect(() => {
    if (!preFetch) return;
    // The search that needs the list reports the error.
    return afterPaint(() => void lookUp.prefetch().catch(() => undefined));
  }, [lookUp, preFetch]);
  const cachedSearch = useCallback(
    async (text: string): Promise<SearchEntity[]> => (preFetch ? lookUp.cachedSearch(text) : []),
    [lookUp, preFetch],
  );
  return { cachedSearch };
}
