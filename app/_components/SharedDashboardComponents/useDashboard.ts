import { useErrorToast } from 'app/_components/ToastNotifications/useErrorToast';
import { useRefreshOn } from 'app/graphql/client/useRefreshOn';
import { useDashboardSubscription } from 'app/graphql/hooks/dashboards/subscriptions/useDashboardSubscription';
import { usePostPublishedInRoomSubscription } from 'app/graphql/hooks/posts/subscriptions/usePostPublishedInRoomSubscription';
import { useEffect, useState } from 'react';

/** What the dashboards' query hooks return. */
interface Query {
  /** Whether the data for the current filter has loaded. */
  isKnown: boolean;
  error?: { message: string };
  hasMore?: boolean;
  loadingFetchMore?: boolean;
  /** Loads the data again from the start. */
  refetch: () => Promise<unknown>;
  /** Refetches what is shown, and keeps further pages. */
  refresh?: () => Promise<unknown>;
}

interface Options<Filter> {
  query: Query;
  /** Everything that the result depends on. A change sends a new request. */
  filter: Filter;
  load: (filter: Filter) => unknown;
  loadMore?: (filter: Filter) => Promise<unknown>;
  /** The room of the figures. Undefined for all rooms of the member. */
  roomId?: number | string;
  /** Past figures never change, so they don't need live updates. */
  isLive?: boolean;
}

export type Dashboard = ReturnType<typeof useDashboard>;

/**
 * The logic of all dashboards: sends a request when a filter changes, handles errors, loads further pages and applies
 * live updates. `DashboardContent` and `DashboardList` show the result.
 */
export function useDashboard<Filter>({
  query,
  filter,
  load,
  loadMore,
  roomId = 0,
  isLive = true,
}: Options<Filter>) {
  const { isKnown, error, hasMore = false, loadingFetchMore = false, refetch, refresh = refetch } = query;
  const asked = JSON.stringify(filter);
  useEffect(() => {
    // The query returns the error, too.
    Promise.resolve(load(JSON.parse(asked))).catch(() => undefined);
  }, [load, asked]);
  useErrorToast(error);

  const isOfRoom = Boolean(roomId);
  const { roomHasNewPost } = usePostPublishedInRoomSubscription({ roomId, skip: !isLive || !isOfRoom });
  const { dashboardHasNewPost } = useDashboardSubscription({ roomId, skip: !isLive || isOfRoom });
  const update = () => {
    if (isLive && isKnown) refresh().catch(() => undefined);
  };
  useRefreshOn(update, [roomHasNewPost, dashboardHasNewPost]);

  const [failedPage, setFailedPage] = useState<string>();
  const fetchMore = () => {
    setFailedPage(undefined);
    loadMore?.(filter).catch(() => setFailedPage(asked));
  };
  return {
    isKnown,
    error,
    retry: refetch,
    update,
    hasMore,
    loadingFetchMore,
    hasFailedToGrow: failedPage === asked,
    fetchMore,
  };
}
