import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect, useRef } from 'react';
import { getPosition, scrollStateTypes, useScrollContext } from './ScrollContext';

/** Lets the page shell reload a list when its panel is pulled down; pass a function that stays the same. */
export function usePanelReload(reload: () => Promise<unknown>) {
  const { setReload } = useScrollContext();
  useEffect(() => {
    // Later than the panel, which drops the last tab's reload when this one is selected.
    const timer = window.setTimeout(() => setReload(reload), 1);
    return () => window.clearTimeout(timer);
  }, [reload, setReload]);
}

interface PagedList {
  /** How many rows are drawn. */
  count: number;
  hasMore?: boolean;
  loadingFetchMore?: boolean;
  fetchMore: () => Promise<unknown>;
}

/** Fetches a list's next page as its panel nears the end, and as long as the rows don't fill the panel. */
export function usePanelPaging({ count, hasMore = false, loadingFetchMore = false, fetchMore }: PagedList) {
  const { isScrollAtFetchMore, setScrollState, panelRef } = useScrollContext();
  const latestFetch = useLatest(fetchMore);
  const canFetch = hasMore && !loadingFetchMore;

  // biome-ignore lint/correctness/useExhaustiveDependencies: looks again whenever rows have been drawn
  useEffect(() => {
    if (!isScrollAtFetchMore) return;
    // The mark may have been reached while only a loader stood here, or another tab.
    const position = panelRef.current && getPosition(panelRef.current);
    if (position !== scrollStateTypes.fetchMore) setScrollState(position ?? scrollStateTypes.top);
    else if (canFetch) {
      setScrollState(scrollStateTypes.inTransit);
      void latestFetch.current();
    }
  }, [isScrollAtFetchMore, canFetch, count, panelRef, setScrollState, latestFetch]);

  // Asked once for each number of rows, or a server that has none left would be asked for ever.
  const filledFrom = useRef(-1);
  const fill = useLatest(() => {
    if (!canFetch || filledFrom.current === count || !isAtEnd(panelRef.current)) return;
    filledFrom.current = count;
    void fetchMore();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: looks again whenever a page has been drawn
  useEffect(() => fill.current(), [count, canFetch, fill]);
  useEffect(() => {
    const panel = panelRef.current;
    if (!panel) return;
    const observer = new ResizeObserver(() => fill.current());
    observer.observe(panel);
    // Rows that turn out lower than estimated leave the panel half empty. The element of a tab keeps its height.
    for (const content of panel.querySelectorAll(':scope > *, [role=tabpanel] > *'))
      observer.observe(content);
    return () => observer.disconnect();
  }, [panelRef, fill]);
  useEffect(() => {
    const follow = ({ target }: Event) => {
      const panel = panelRef.current;
      if (target !== panel && (target as Node).contains(panel)) fill.current();
    };
    document.addEventListener('scroll', follow, { capture: true, passive: true });
    return () => document.removeEventListener('scroll', follow, { capture: true });
  }, [panelRef, fill]);
}

/**
 * A panel that can't scroll any further tells nothing more: when all rows fit in, or when a page came to nothing because
 * the list had started anew meanwhile. One that isn't shown has no height at all. One that is as high as its rows, as in a
 * profile, is scrolled by what it stands in, and ends where that has come to.
 */
function isAtEnd(panel: HTMLElement | null) {
  if (!panel || panel.clientHeight === 0) return false;
  const isNear = panel.getBoundingClientRect().bottom < 2 * window.innerHeight;
  return isNear && panel.scrollTop + panel.clientHeight >= panel.scrollHeight - 1;
}
