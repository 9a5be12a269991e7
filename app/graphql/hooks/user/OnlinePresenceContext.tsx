/*
 * Keeps the list of online members in the Apollo cache and shares it through a React context. The
 * list starts with a query, and each registered member adds one subscription whose events rewrite
 * the cached result, from which the provider renders again. Components register the members they
 * show and read the status from the list. If `removeIdle` is set, a timer turns overdue check-ins
 * into check-outs, which take the same path as real events.
 */
import { useApolloClient } from '@apollo/client/react';
import type { UserOnlineNotificationSubscription } from '__generated__/operations';
import { useInterval } from 'app/_helpers/hooks/useInterval';
import { changeInOrder } from 'app/graphql/client/orderedCache';
import { useRefetchOnReconnection } from 'app/graphql/client/useRefetchOnReconnection';
import { useChatMemberIds } from 'app/graphql/hooks/rooms/query/useChatMemberIds';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useRef } from 'react';
import { GET_ONLINE_USERS, useOnlineUsers } from './query/useOnlineUsers';
import { useUser } from './query/useUser';
import { USER_ONLINE_NOTIFICATION } from './subscriptions/useUserOnlineNotificationSubscription';

/**
 * In milliseconds, unlike the delay below and the timestamps of events, which are in seconds.
 */
const CHECK_INTERVAL = 60_000;

/** Seconds after which a member without a new event counts as offline, if `options` enable that. */
const REMOVAL_DELAY = 65;

type PresenceEvent = UserOnlineNotificationSubscription['userOnlineNotification'];

interface OnlinePresence {
  onlineUsersIds: readonly number[];
  /** Starts tracking whether a member is online. Further calls have no effect. */
  registerUser: (userId: number) => void;
  currentUser?: { id: number };
}

export const OnlinePresenceContext = createContext<OnlinePresence | undefined>(undefined);

interface ProviderProps {
  children: ReactNode;
  options?: { removeIdle?: boolean };
}

/** Knows who is online: starts with the server's list, and follows the events of every member on screen. */
export function OnlinePresenceContextProvider({ children, options = {} }: ProviderProps) {
  const client = useApolloClient();
  const { data: currentUser } = useUser();
  const { data: onlineUsers } = useOnlineUsers();
  // Keeps the array's identity until the list changes, on which the memoized context value relies.
  const onlineUsersIds = useMemo(() => onlineUsers.map(({ id }) => id), [onlineUsers]);
  // A ref, since registering a member must not render the provider and everything below it again.
  const registered = useRef(new Map<number, { unsubscribe: () => void }>());
  // The latest check-in of each member, for the idle check. Members known only from the server's
  // list have no entry, so the timer never removes them.
  const checkIns = useRef(new Map<number, PresenceEvent>());

  // Events may be missed while the connection is down, so the list is then fetched anew.
  useRefetchOnReconnection(GET_ONLINE_USERS, {});

  const follow = useCallback(
    (event: PresenceEvent) => {
      const { id, type } = event;
      // A check-out also drops the entry, so that the timer doesn't check the member out again.
      if (type === 'checkIn') checkIns.current.set(id, event);
      else checkIns.current.delete(id);
      changeInOrder(client.cache, (latest) =>
        latest.updateQuery({ query: GET_ONLINE_USERS }, (data) => {
          // Without a subscription, nothing would report when one of the others leaves.
          const others = (data?.getOnlineUsers ?? []).filter(
            (user) => user.id !== id && registered.current.has(user.id),
          );
          // The member is filtered out above and appended here, so repeated check-ins leave one
          // entry. With the list 1, 2, 3 and only 2 and 3 registered, a check-in of 3 gives 2, 3.
          const comer = { __typename: 'User' as const, id };
          return { getOnlineUsers: type === 'checkIn' ? [...others, comer] : others };
        }),
      );
    },
    [client],
  );

  const registerUser = useCallback(
    (userId: number) => {
      // Many components may show the same member, who still gets a single subscription.
      if (registered.current.has(userId)) return;
      const events = client.subscribe({ query: USER_ONLINE_NOTIFICATION, variables: { userId } });
      // A result without data carries no event and is skipped.
      const next = ({ data }: { data?: UserOnlineNotificationSubscription }) =>
        data && follow(data.userOnlineNotification);
      registered.current.set(userId, events.subscribe({ next }));
    },
    [client, follow],
  );

  useEffect(() => {
    // Taken when the effect starts, so that the cleanup works on the same map that was filled.
    const subscriptions = registered.current;
    return () => {
      for (const subscription of subscriptions.values()) subscription.unsubscribe();
      // Without this, the ids would still count as registered and registerUser would never
      // subscribe to them again.
      subscriptions.clear();
    };
  }, []);

  useInterval(() => {
    if (!options.removeIdle) return;
    // At second 1000 the limit is 935, so a check-in from 930 is overdue and one from 940 stays.
    // As the check runs once a minute, removal can come about 125 seconds after the last check-in.
    const oldest = Date.now() / 1000 - REMOVAL_DELAY;
    for (const { id, timestamp } of checkIns.current.values()) {
      // This deletes the entry from the map during the loop, which JavaScript's Map iterators
      // allow.
      if (timestamp < oldest) follow({ __typename: 'PresenceEvent', id, timestamp, type: 'checkOut' });
    }
  }, CHECK_INTERVAL);

  // Without the memo, each render of the provider would render all consumers again.
  const value = useMemo(
    () => ({ onlineUsersIds, registerUser, currentUser }),
    [onlineUsersIds, registerUser, currentUser],
  );
  return <OnlinePresenceContext value={value}>{children}</OnlinePresenceContext>;
}

function usePresenceContext() {
  const presence = useContext(OnlinePresenceContext);
  if (!presence) throw new Error('usePresenceContext needs the OnlinePresenceContextProvider');
  return presence;
}

/** Whether a member is online, and a function to track it. */
export function useOnlinePresence(userId: number) {
  const { onlineUsersIds, registerUser, currentUser } = usePresenceContext();
  // Nothing is tracked until the caller invokes `register`. The callback is stable for the same
  // member, so it can be an effect's dependency.
  const register = useCallback(() => registerUser(userId), [registerUser, userId]);
  // The current member counts as online whatever the list says.
  return { register, isOnline: userId === currentUser?.id || onlineUsersIds.includes(userId) };
}

interface RoomPresenceOptions {
  roomId: number;
  /** The form type of the room's menu link. */
  roomType?: string;
}

/** Whether the other member of a direct message is online. Other rooms have no status. */
export function useRoomOnlinePresence({ roomId, roomType }: RoomPresenceOptions) {
  const { onlineUsersIds, registerUser, currentUser } = usePresenceContext();
  const memberIds = useChatMemberIds({ roomId, skip: roomType !== 'chat' });
  // Needs exactly two members, one of them the current one. While the current member is still
  // loading this is false, so neither of the two is mistaken for the other.
  const isForTwo = memberIds.length === 2 && memberIds.some((id) => id === currentUser?.id);
  const otherId = isForTwo ? memberIds.find((id) => id !== currentUser?.id) : undefined;
  // Registers on its own, unlike useOnlinePresence, since the id is known only after the room's
  // members have loaded.
  useEffect(() => {
    if (otherId !== undefined) registerUser(otherId);
  }, [otherId, registerUser]);
  return {
    hasOnlineStatus: otherId !== undefined,
    isOnline: otherId !== undefined && onlineUsersIds.includes(otherId),
  };
}
