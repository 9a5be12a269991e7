import type { SearchType } from '__generated__/globalTypes';
import { afterPaint } from 'app/_helpers/afterPaint';
import { makeCachedSearch } from 'app/graphql/hooks/search/cachedSearch';
import { readEntities, type SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { useCallback, useEffect, useMemo } from 'react';
import { useLazySearch } from './useLazySearch';

interface Options {
  type: SearchType;
  roomId?: number | '' | null;
  /** Without it nothing is ever found. */
  preFetch: boolean;
}

/** For menus that search with every keystroke, as those of "@" and "#" in the editor. */
export function useCachedLazySearch({ roomId, type, preFetch }: Options) {
  const { search } = useLazySearch({ roomId, type });
  // Another room or type has a list of its own.
  const lookUp = useMemo(
    () => makeCachedSearch(async (text) => readEntities((await search(text)).search)),
    [search],
  );
  useEffect(() => {
    if (!preFetch) return;
    // The look-up that needs the list reports a failure.
    return afterPaint(() => void lookUp.prefetch().catch(() => undefined));
  }, [lookUp, preFetch]);
  const cachedSearch = useCallback(
    async (text: string): Promise<SearchEntity[]> => (preFetch ? lookUp.cachedSearch(text) : []),
    [lookUp, preFetch],
  );
  return { cachedSearch };
}
