import { useSubscription } from '@apollo/client/react';
import { useReconnection } from 'app/graphql/client/reconnection';
import { useAllUnreadNotificationCounts } from 'app/graphql/hooks/notifications/UnreadNotificationsContext';
import { getListKey } from 'app/graphql/hooks/posts/getListKey';
import { POST_PUBLISHED_IN_HOMEFEED } from 'app/graphql/hooks/posts/subscriptions/usePostPublishedInHomefeedSubscription';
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

interface ListState {
  key: string;
  /** Whether the list has changed on the server since the last load. */
  shouldRefetch: boolean;
  /** When the list was last loaded, in Unix seconds. */
  timestamp?: number;
}

type Registry = Record<string, ListState>;

interface PostListRefetch {
  setShouldRefetchPostList: (lists: Pick<ListState, 'key' | 'shouldRefetch'>[]) => void;
  getPostListRefetchStatus: (list: { key: string }) => ListState | undefined;
  /**
   * Whether posts were published in the member's rooms since the list was loaded. Only for lists that were off
   * screen: those on screen receive live events.
   */
  hasMissedEvents: (list: { key: string }) => boolean;
}

export const PostListRefetchContext = createContext<PostListRefetch | null>(null);

/** Marks post lists as stale, and knows when each was last loaded. Null outside the app shell. */
export const usePostListRefetchContext = () => useContext(PostListRefetchContext);

/** The list that an unread count belongs to. */
export function getPostListKey(countKey: string) {
  if (countKey === 'zh') return 'home';
  if (countKey === 'zpp') return 'privatePosts';
  return countKey.startsWith('l') ? getListKey('rooms', countKey.slice(1)) : undefined;
}

function set(registry: Registry, { key, shouldRefetch }: Pick<ListState, 'key' | 'shouldRefetch'>): Registry {
  if (!shouldRefetch) {
    return { ...registry, [key]: { key, shouldRefetch, timestamp: Math.floor(Date.now() / 1000) } };
  }
  // A list that hasn't loaded yet needs no refetch.
  return registry[key] ? { ...registry, [key]: { key, shouldRefetch } } : registry;
}

export function PostListRefetchContextProvider({ children }: { children: ReactNode }) {
  const [registry, setRegistry] = useState<Registry>({});
  const unreadCounts = useAllUnreadNotificationCounts()?.unreadCounts;
  const lastCounts = useRef(unreadCounts);

  useEffect(() => {
    const before = lastCounts.current ?? {};
    lastCounts.current = unreadCounts;
    const changed = Object.entries(unreadCounts ?? {})
      .filter(([key, count]) => before[key] !== undefined && before[key] !== count)
      .map(([key]) => getPostListKey(key) ?? '');
    if (changed.length === 0) return;
    setRegistry((lists) => {
      const flagged = changed.flatMap((key) => lists[key] ?? []);
      return Object.assign(
        {},
        lists,
        ...flagged.map((list) => ({ [list.key]: { ...list, shouldRefetch: true } })),
      );
    });
  }, [unreadCounts]);

  const lastEventAt = useRef(0);
  const noteEvent = () => {
    lastEventAt.current = Date.now() / 1000;
  };
  useSubscription(POST_PUBLISHED_IN_HOMEFEED, {
    fetchPolicy: 'no-cache',
    ignoreResults: true,
    onData: noteEvent,
  });
  useReconnection(noteEvent);

  const setShouldRefetchPostList = useCallback<PostListRefetch['setShouldRefetchPostList']>(
    (lists) => setRegistry((previous) => lists.reduce(set, previous)),
    [],
  );
  const value = useMemo(
    () => ({
      setShouldRefetchPostList,
      getPostListRefetchStatus: ({ key }: { key: string }) => registry[key],
      hasMissedEvents: ({ key }: { key: string }) =>
        lastEventAt.current > (registry[key]?.timestamp ?? Number.POSITIVE_INFINITY),
    }),
    [registry, setShouldRefetchPostList],
  );
  return <PostListRefetchContext value={value}>{children}</PostListRefetchContext>;
}
