import { useErrorToast } from 'app/_components/ToastNotifications/useErrorToast';
import { useRefreshOn } from 'app/graphql/client/useRefreshOn';
import { useDashboardSubscription } from 'app/graphql/hooks/dashboards/subscriptions/useDashboardSubscription';
import { usePostPublishedInRoomSubscription } from 'app/graphql/hooks/posts/subscriptions/usePostPublishedInRoomSubscription';
import { useEffect, useState } from 'react';

/** What the hooks of the dashboards tell of a query that runs when it's told to. */
interface Query {
  /** Whether what is asked by now has an answer. */
  isKnown: boolean;
  error?: { message: string };
  hasMore?: boolean;
  loadingFetchMore?: boolean;
  /** Starts anew, also after a failure. */
  refetch: () => Promise<unknown>;
  /** Brings what is shown up to date, without taking later pages away. */
  refresh?: () => Promise<unknown>;
}

interface Options<Filter> {
  query: Query;
  /** Everything that the answer depends on; a change asks anew. */
  filter: Filter;
  ask: (filter: Filter) => unknown;
  askForMore?: (filter: Filter) => Promise<unknown>;
  /** The room that the figures are of; without one, all rooms of the member. */
  roomId?: number | string;
  /** Figures of the past stay as they were answered. */
  isLive?: boolean;
}

export type Dashboard = ReturnType<typeof useDashboard>;

/**
 * What all dashboards do: ask whenever a filter changes, tell a failure, load further pages, and follow what happens in
 * the rooms meanwhile. `DashboardContent` and `DashboardList` show the outcome, so that a page only says what it shows.
 */
export function useDashboard<Filter>({
  query,
  filter,
  ask,
  askForMore,
  roomId = 0,
  isLive = true,
}: Options<Filter>) {
  const { isKnown, error, hasMore = false, loadingFetchMore = false, refetch, refresh = refetch } = query;
  const asked = JSON.stringify(filter);
  useEffect(() => {
    // A failure comes back with the query.
    Promise.resolve(ask(JSON.parse(asked))).catch(() => undefined);
  }, [ask, asked]);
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
    askForMore?.(filter).catch(() => setFailedPage(asked));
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
