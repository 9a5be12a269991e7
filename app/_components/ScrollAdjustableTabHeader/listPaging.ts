import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect, useRef } from 'react';
import { getPosition, scrollStateTypes, useScrollContext } from './ScrollContext';

/** Lets the page layout reload a list when its panel is pulled down. The function has to be stable. */
export function usePanelReload(reload: () => Promise<unknown>) {
  const { setReload } = useScrollContext();
  useEffect(() => {
    // After the panel's own effect, which clears the previous tab's reload function.
    const timer = window.setTimeout(() => setReload(reload), 1);
    return () => window.clearTimeout(timer);
  }, [reload, setReload]);
}

interface PagedList {
  /** The number of rendered rows. */
  count: number;
  hasMore?: boolean;
  loadingFetchMore?: boolean;
  fetchMore: () => Promise<unknown>;
}

/** Fetches the next page when the panel is scrolled near its end, or while the rows don't fill it. */
export function usePanelPaging({ count, hasMore = false, loadingFetchMore = false, fetchMore }: PagedList) {
  const { isScrollAtFetchMore, setScrollState, panelRef } = useScrollContext();
  const latestFetch = useLatest(fetchMore);
  const canFetch = hasMore && !loadingFetchMore;

  // biome-ignore lint/correctness/useExhaustiveDependencies: checks again whenever more rows have rendered
  useEffect(() => {
    if (!isScrollAtFetchMore) return;
    // The end may have been reached while only a loader or another tab was visible.
    const position = panelRef.current && getPosition(panelRef.current);
    if (position !== scrollStateTypes.fetchMore) setScrollState(position ?? scrollStateTypes.top);
    else if (canFetch) {
      setScrollState(scrollStateTypes.inTransit);
      void latestFetch.current();
    }
  }, [isScrollAtFetchMore, canFetch, count, panelRef, setScrollState, latestFetch]);

  // Fetches once for each number of rows; otherwise a server that returns no further rows would get endless requests.
  const filledFrom = useRef(-1);
  const fill = useLatest(() => {
    if (!canFetch || filledFrom.current === count || !isAtEnd(panelRef.current)) return;
    filledFrom.current = count;
    void fetchMore();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: checks again whenever a page has rendered
  useEffect(() => fill.current(), [count, canFetch, fill]);
  useEffect(() => {
    const panel = panelRef.current;
    if (!panel) return;
    const observer = new ResizeObserver(() => fill.current());
    observer.observe(panel);
    // Rows that are lower than estimated leave the panel half empty. The tab's own element keeps its height.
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
 * A panel that can't scroll further fires no scroll events: when all rows fit, or when the list restarted while a
 * page was loading. A hidden panel has no height. A panel as high as its rows, as in a profile, is scrolled by its
 * container, so the container's position counts.
 */
function isAtEnd(panel: HTMLElement | null) {
  if (!panel || panel.clientHeight === 0) return false;
  const isNear = panel.getBoundingClientRect().bottom < 2 * window.innerHeight;
  return isNear && panel.scrollTop + panel.clientHeight >= panel.scrollHeight - 1;
}
