/*
 * Holds the member's unread counts in one ledger and passes them down through a React context. The
 * first load fills the ledger; a reconnection, a focused window or a changed list of home feed
 * rooms loads everything again, while an event of the subscription loads only the count of the
 * room it names. Every request gets a number when it is sent, and `mergeCounts` uses it to keep a
 * late answer from replacing newer counts. Events pass a throttle first, so a burst for one room
 * causes few requests.
 */
import { useApolloClient } from '@apollo/client/react';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useReconnection } from 'app/graphql/client/reconnection';
import { refetchQuietly } from 'app/graphql/client/refetchQuietly';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { EMPTY_LEDGER, mergeCounts, readCounts, type UnreadCountMap } from './helpers/unreadCounts';
import { useThrottleNotifications } from './helpers/useThrottleNotifications';
import {
  GET_ALL_MY_UNREAD_NOTIFICATIONS,
  useAllMyUnreadNotifications,
} from './query/useAllMyUnreadNotifications';
import { GET_COUNT_FOR_ROOM } from './query/useGetCountForRoom';
import { UNREAD_POST_COUNT_UPDATE_SUBSCRIPTION } from './subscriptions/UseUnreadPostCountUpdateSubscription';

const EVENT_TIMEOUT = 1000;
const MAX_SHOWN_COUNT = 99;
/**
 * One shared array instead of a new one per render. The effect on room changes compares it by
 * identity, to tell rooms that aren't known yet from a list that is really empty.
 */
const NO_ROOMS: readonly number[] = [];

export const NotificationsContext = createContext<{ unreadCounts: UnreadCountMap } | null>(null);

/** All unread counts. Null outside the signed-in application. */
export const useAllUnreadNotificationCounts = () => useContext(NotificationsContext);

/** A single count for a badge. */
export function useUnreadNotificationCounts(key: string) {
  const value = useAllUnreadNotificationCounts();
  if (!value) throw new Error('useUnreadNotificationCounts needs the UnreadNotificationsContextProvider');
  const count = value.unreadCounts[key] ?? 0;
  // A count of 99 is returned as a number, 100 as the string `99+`.
  return { unreadCount: count > MAX_SHOWN_COUNT ? (`${MAX_SHOWN_COUNT}+` as const) : count };
}

/** Loads all unread counts, and refetches those that the server reports as changed. */
export function UnreadNotificationsContextProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const homefeedRoomIds = useUser().data?.homefeedRoomIds ?? NO_ROOMS;
  const { data } = useAllMyUnreadNotifications();
  const [{ counts }, setLedger] = useState(() =>
    mergeCounts(EMPTY_LEDGER, { counts: data, request: 0, isWhole: true }, homefeedRoomIds),
  );
  const lastRequest = useRef(0);

  const inHomefeed = useLatest(homefeedRoomIds);
  const take = useCallback(
    (response: UnreadCountMap, request: number, isWhole: boolean) => {
      // A missing answer is read as an empty map, for example while the first load is running.
      // Merged as a whole response, it would remove counts that are already shown.
      if (Object.keys(response).length === 0) return;
      setLedger((ledger) => mergeCounts(ledger, { counts: response, request, isWhole }, inHomefeed.current));
    },
    [inHomefeed],
  );

  // Numbered 0, since the first load was sent before any other request.
  useEffect(() => take(data, 0, true), [data, take]);

  // The number is taken before the request is awaited, so it tells the order of sending. If
  // request 1 is answered after request 2, the counts set by 2 stay.
  const fetchCounts = useCallback(
    async (load: () => Promise<unknown>, isWhole: boolean) => {
      lastRequest.current += 1;
      const request = lastRequest.current;
      take(readCounts(await load()), request, isWhole);
    },
    [take],
  );

  const reload = useCallback(
    () =>
      fetchCounts(async () => {
        const counts = await refetchQuietly(client, { query: GET_ALL_MY_UNREAD_NOTIFICATIONS });
        return counts?.getAllMyUnreadNotifications;
      }, true),
    [fetchCounts, client],
  );
  useReconnection(reload);
  // Joining, leaving or hiding a room changes the home feed's count.
  const countedRoomIds = useRef(homefeedRoomIds);
  // Lists are compared by identity, so a new array with the same rooms reloads as well. If only
  // `reload` has changed, both lists are the same one and nothing happens.
  useEffect(() => {
    const before = countedRoomIds.current;
    countedRoomIds.current = homefeedRoomIds;
    // The first load may be sent before the member's rooms are known.
    if (before !== homefeedRoomIds && before !== NO_ROOMS) void reload();
  }, [homefeedRoomIds, reload]);
  useEffect(() => {
    window.addEventListener('focus', reload);
    return () => window.removeEventListener('focus', reload);
  }, [reload]);

  // The answer is merged as a partial one: counts that it lacks stay, and the home feed's total is
  // added up again from its rooms.
  const reloadPart = useCallback(
    (variables: { action: string; roomId: number }) =>
      fetchCounts(async () => {
        const counts = await refetchQuietly(client, { query: GET_COUNT_FOR_ROOM, variables });
        return counts?.getCountForRoom;
      }, false),
    [fetchCounts, client],
  );
  // Of three events for one room at 0, 200 and 400 ms, the first loads the count at once, and the
  // other two lead to a single load at 1000 ms.
  const { throttleNotifications } = useThrottleNotifications(EVENT_TIMEOUT, ({ action, id }) =>
    reloadPart({ action, roomId: id }),
  );
  useEffect(() => {
    const subscription = client
      .subscribe({ query: UNREAD_POST_COUNT_UPDATE_SUBSCRIPTION })
      .subscribe((event) => {
        if (!event.data) return;
        const { action, roomId } = event.data.unreadPostCountUpdate;
        if (throttleNotifications({ action, id: roomId })) void reloadPart({ action, roomId });
      });
    return () => subscription.unsubscribe();
  }, [client, reloadPart, throttleNotifications]);

  // Keeps its identity until an answer is merged, so other renders of the provider don't render
  // all consumers again.
  const value = useMemo(() => ({ unreadCounts: counts }), [counts]);
  return <NotificationsContext value={value}>{children}</NotificationsContext>;
}
