import { CombinedGraphQLErrors } from '@apollo/client';
import { usePanelPaging, usePanelReload } from 'app/_components/ScrollAdjustableTabHeader/listPaging';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { backoff } from 'app/_helpers/retry';
import { useCallback, useEffect, useRef, useState } from 'react';

/** Milliseconds without scrolling before the visible rows are checked. */
const PAUSE = 150;

interface PagedList {
  /** Distinguishes the list from the same one with other filters. */
  name?: string;
  /** The rows that have loaded. */
  items: readonly { id: number }[];
  loading: boolean;
  hasMore?: boolean;
  loadingFetchMore: boolean;
  fetchMore: () => Promise<unknown>;
  /** Reloads the list from its first page. */
  refetch: () => Promise<unknown>;
  /** Loads new items at the top. */
  refresh?: () => Promise<unknown>;
  /** Refetches the visible rows if a refresh hasn't updated them. */
  checkRows?: (ids: readonly number[], first: number, last: number) => void;
}

/**
 * Loads more pages as the panel is scrolled, reloads the list when the panel is pulled down, and keeps the visible
 * rows up to date.
 */
export function useListInPanel({
  name,
  items,
  loading,
  hasMore,
  loadingFetchMore,
  fetchMore,
  refetch,
  refresh,
  checkRows,
}: PagedList) {
  const { enqueueError } = useErrorSnackbar();
  const [failure, setFailure] = useState<Error>();
  const hasFailed = failure !== undefined;
  const failures = useRef(0);

  const loadMore = useCallback(async () => {
    setFailure(undefined);
    try {
      await fetchMore();
      failures.current = 0;
    } catch (error) {
      failures.current += 1;
      setFailure(error as Error);
    }
  }, [fetchMore]);
  useEffect(() => {
    if (!failure || CombinedGraphQLErrors.is(failure)) return;
    let isCancelled = false;
    void backoff(failures.current + 1).then(() => {
      if (!isCancelled) void loadMore();
    });
    return () => {
      isCancelled = true;
    };
  }, [failure, loadMore]);
  const count = items.length;
  usePanelPaging({ count, hasMore: hasMore && !hasFailed, loadingFetchMore, fetchMore: loadMore });

  const reload = useCallback(
    () => refetch().catch((error: Error) => enqueueError(error.message)),
    [refetch, enqueueError],
  );
  usePanelReload(reload);

  const view = useRef({ first: 0, last: 0 });
  const checkView = useDebounce(() => {
    const { first, last } = view.current;
    checkRows?.(
      items.map(({ id }) => id),
      first,
      last,
    );
  }, PAUSE);
  const onView = useCallback(
    (first: number, last: number) => {
      view.current = { first, last };
      checkView();
    },
    [checkView],
  );
  const bringUpToDate = useCallback(async () => {
    await refresh?.();
    checkView();
  }, [refresh, checkView]);

  // Refreshes after a filter change, since the cached list for the new filter may have missed changes.
  const shown = useRef(name);
  useEffect(() => {
    if (shown.current === name) return;
    shown.current = name;
    if (!loading) void bringUpToDate();
  }, [name, loading, bringUpToDate]);

  return { bringUpToDate, onView, end: { isLoading: loadingFetchMore, hasFailed, onRetry: loadMore } };
}
