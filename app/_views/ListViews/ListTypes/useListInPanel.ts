import { CombinedGraphQLErrors } from '@apollo/client';
import { usePanelPaging, usePanelReload } from 'app/_components/ScrollAdjustableTabHeader/listPaging';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { nextTry } from 'app/_helpers/nextTry';
import { useCallback, useEffect, useRef, useState } from 'react';

/** How long the rows have to stand still before they are looked after. */
const PAUSE = 150;

interface PagedList {
  /** Tells it from the same list with other filters. */
  name?: string;
  /** Its rows by now. */
  items: readonly { id: number }[];
  loading: boolean;
  hasMore?: boolean;
  loadingFetchMore: boolean;
  fetchMore: () => Promise<unknown>;
  /** Starts the list anew. */
  refetch: () => Promise<unknown>;
  /** Brings in what is new on top. */
  refresh?: () => Promise<unknown>;
  /** Asks for some rows again, if a refresh has left them behind. */
  checkRows?: (ids: readonly number[], first: number, last: number) => void;
}

/** Pages a list as its panel is scrolled, reloads it when the panel is pulled down, and keeps what is in view right. */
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
    let isOver = false;
    void nextTry(failures.current + 1).then(() => {
      if (!isOver) void loadMore();
    });
    return () => {
      isOver = true;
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

  // What happened under one filter may be missing from what the cache has under another.
  const shown = useRef(name);
  useEffect(() => {
    if (shown.current === name) return;
    shown.current = name;
    if (!loading) void bringUpToDate();
  }, [name, loading, bringUpToDate]);

  return { bringUpToDate, onView, end: { isLoading: loadingFetchMore, hasFailed, onRetry: loadMore } };
}
