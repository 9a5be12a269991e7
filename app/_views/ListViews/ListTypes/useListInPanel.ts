import { usePanelPaging, usePanelReload } from 'app/_components/ScrollAdjustableTabHeader/listPaging';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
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
  const [hasFailed, setFailed] = useState(false);

  const loadMore = useCallback(async () => {
    setFailed(false);
    await fetchMore().catch(() => setFailed(true));
  }, [fetchMore]);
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

  return { bringUpToDate, onView, hasFailed, loadMore };
}
