import type { WatchQueryFetchPolicy } from '@apollo/client';
import { usePagedQuery } from 'app/graphql/client/usePagedQuery';
import { useEffect, useMemo, useSyncExternalStore } from 'react';
import { GET_CHAT_MESSAGES, MESSAGE_PAGE_SIZE } from '../gql/getChatMessages';
import type { ChatMessage } from '../types';
import { useOutbox } from '../useOutboxes';

/** Should the socket take longer, every list asks again by itself. */
const LIVE_AFTER = 1500;

const NO_MESSAGES: readonly ChatMessage[] = [];

interface Options {
  fetchPolicy: WatchQueryFetchPolicy;
}

/** A room's messages, the oldest first, with those at the end that the member has just sent. */
export function useChatMessages({ roomId }: { roomId: number }, { fetchPolicy }: Options) {
  const { list, loading, hasMore, ...state } = usePagedQuery(
    GET_CHAT_MESSAGES,
    { roomId, pageSize: MESSAGE_PAGE_SIZE },
    fetchPolicy,
  );
  // Live events begin to flow a moment after the history was read, and what was written in between is in neither.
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
    /** Only the newest page is here. */
    initialLoad: list?.cursor.page === 2,
    hasMore: !loading && !state.error && hasMore === true,
  };
}
