import { useApolloClient } from '@apollo/client/react';
import { useReconnection } from 'app/graphql/client/reconnection';
import { GET_USER } from 'app/graphql/hooks/user/query/useUser';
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
import { EMPTY_LEDGER, readCounts, takeUp, type UnreadCountMap } from './helpers/unreadCounts';
import { useThrottleNotifications } from './helpers/useThrottleNotifications';
import { useAllMyUnreadNotifications } from './query/useAllMyUnreadNotifications';
import { GET_COUNT_FOR_ROOM } from './query/useGetCountForRoom';
import { UNREAD_POST_COUNT_UPDATE_SUBSCRIPTION } from './subscriptions/UseUnreadPostCountUpdateSubscription';

const EVENT_TIMEOUT = 1000;
const HIGHEST_SHOWN = 99;

export const NotificationsContext = createContext<{ unreadCounts: UnreadCountMap } | null>(null);

/** The unread counts of everything; null outside the signed-in application. */
export const useAllUnreadNotificationCounts = () => useContext(NotificationsContext);

/** One count as a badge shows it. */
export function useUnreadNotificationCounts(key: string) {
  const value = useAllUnreadNotificationCounts();
  if (!value) throw new Error('useUnreadNotificationCounts needs the UnreadNotificationsContextProvider');
  const count = value.unreadCounts[key] ?? 0;
  return { unreadCount: count > HIGHEST_SHOWN ? (`${HIGHEST_SHOWN}+` as const) : count };
}

/** Keeps the unread counts right: loads them all, and asks again for those that the server says have changed. */
export function UnreadNotificationsContextProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const { data, refetch } = useAllMyUnreadNotifications();
  const [{ counts }, setLedger] = useState(EMPTY_LEDGER);
  const lastRequest = useRef(0);

  const take = useCallback(
    (answer: UnreadCountMap, request: number, isWhole: boolean) => {
      if (Object.keys(answer).length === 0) return;
      const homefeedRoomIds = client.readQuery({ query: GET_USER })?.getMySettings.homefeedRoomIds ?? [];
      setLedger((ledger) => takeUp(ledger, { counts: answer, request, isWhole }, homefeedRoomIds));
    },
    [client],
  );

  // The first load was sent before any other request.
  useEffect(() => take(data, 0, true), [data, take]);

  /** A failed request leaves the counts as they are. */
  const ask = useCallback(
    async (load: () => Promise<unknown>, isWhole: boolean) => {
      lastRequest.current += 1;
      const request = lastRequest.current;
      const answer = await load().catch(() => undefined);
      take(readCounts(answer), request, isWhole);
    },
    [take],
  );

  const reload = useCallback(
    () => ask(async () => (await refetch()).data?.getAllMyUnreadNotifications, true),
    [ask, refetch],
  );
  useReconnection(reload);
  useEffect(() => {
    window.addEventListener('focus', reload);
    return () => window.removeEventListener('focus', reload);
  }, [reload]);

  const reloadPart = useCallback(
    (variables: { action: string; roomId: number }) =>
      ask(async () => {
        const query = { query: GET_COUNT_FOR_ROOM, variables, fetchPolicy: 'network-only' } as const;
        return (await client.query(query)).data?.getCountForRoom;
      }, false),
    [ask, client],
  );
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

  const value = useMemo(() => ({ unreadCounts: counts }), [counts]);
  return <NotificationsContext value={value}>{children}</NotificationsContext>;
}
