import type { WatchQueryFetchPolicy } from '@apollo/client';
import { usePagedQuery } from 'app/graphql/client/usePagedQuery';
import { GET_CHAT_MESSAGES, MESSAGE_PAGE_SIZE } from 'app/graphql/hooks/chat/gql/getChatMessages';
import type { ChatMessage } from 'app/graphql/hooks/chat/types';
import { useOutbox } from 'app/graphql/hooks/chat/useOutboxes';
import { useEffect, useMemo, useSyncExternalStore } from 'react';

/** If the socket takes longer than this to connect, lists refetch by themselves. */
const LIVE_AFTER = 1500;

const NO_MESSAGES: readonly ChatMessage[] = [];

interface Options {
  fetchPolicy: WatchQueryFetchPolicy;
}

/** A room's messages, the oldest first, including those that are still being sent. */
export function useChatMessages({ roomId }: { roomId: number }, { fetchPolicy }: Options) {
  const { list, loading, hasMore, ...state } = usePagedQuery(
    GET_CHAT_MESSAGES,
    { roomId, pageSize: MESSAGE_PAGE_SIZE },
    fetchPolicy,
  );
  // Refetches once, since messages written between the first response and the start of live events would be missing.
  const { refresh } = state;
  useEffect(() => {
    const timer = window.setTimeout(() => void refresh(), LIVE_AFTER);
    return () => window.clearTimeout(timer);
  }, [refresh]);

  const outbox = useOutbox(roomId);
  const unsent = useSyncExternalStore(outbox.subscribe, outbox.getMessages);
  const messages = list?.messages ?? NO_MESSAGES;
  const data = useMemo(() => {
    if (unsent.length === 0) return messages;
    const arrived = new Set(messages.map(({ uuid }) => uuid));
    return [...messages, ...unsent.filter(({ uuid }) => !arrived.has(uuid))];
  }, [messages, unsent]);
  return {
    ...state,
    data,
    loading,
    /** Whether only the newest page has loaded. */
    initialLoad: list?.cursor.page === 2,
    hasMore: !loading && !state.error && hasMore === true,
  };
}
