import { usePanelPaging, usePanelReload } from 'app/_components/ScrollAdjustableTabHeader/listPaging';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useCallback, useState } from 'react';

interface PagedList {
  /** How many rows the list has by now. */
  count: number;
  hasMore?: boolean;
  loadingFetchMore: boolean;
  fetchMore: () => Promise<unknown>;
  /** Starts the list anew. */
  refetch: () => Promise<unknown>;
  /** Brings in what is new on top. */
  refresh: () => Promise<unknown>;
}

/** Pages a list as its panel is scrolled and reloads it when the panel is pulled down. */
export function useListInPanel({ count, hasMore, loadingFetchMore, fetchMore, refetch, refresh }: PagedList) {
  const { enqueueError } = useErrorSnackbar();
  const [hasFailed, setFailed] = useState(false);

  const loadMore = useCallback(async () => {
    setFailed(false);
    await fetchMore().catch(() => setFailed(true));
  }, [fetchMore]);
  usePanelPaging({ count, hasMore: hasMore && !hasFailed, loadingFetchMore, fetchMore: loadMore });

  const reload = useCallback(
    () => refetch().catch((error: Error) => enqueueError(error.message)),
    [refetch, enqueueError],
  );
  usePanelReload(reload);

  /** A failure leaves the rows as they are, and a toast says so. */
  const bringUpToDate = useCallback(
    () => void refresh().catch((error: Error) => enqueueError(error.message)),
    [refresh, enqueueError],
  );
  return { bringUpToDate, hasFailed, loadMore };
}
