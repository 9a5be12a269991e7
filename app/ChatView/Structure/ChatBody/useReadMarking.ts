import { CombinedGraphQLErrors } from '@apollo/client';
import { afterPaint } from 'app/_helpers/afterPaint';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useThrottle } from 'app/_helpers/hooks/useThrottle';
import { retryUntilSuccess } from 'app/_helpers/retry';
import { useMarkAllChatMessagesRead } from 'app/graphql/hooks/chat';
import { useCallback, useEffect, useRef } from 'react';

interface Options {
  roomId: number;
  /** The id of the latest message on the server; undefined for an empty chat. */
  newest: number | undefined;
  /** Whether the member may be reading older messages. */
  hasPagedBack: boolean;
  isAtBottom: () => boolean;
}

/**
 * Marks the room as read when its latest message is visible in a visible page. A member who has loaded older messages
 * first has to touch the list or write. Returns the function to call then.
 */
export function useReadMarking({ roomId, newest, hasPagedBack, isAtBottom }: Options) {
  const { markAllChatMessagesRead } = useMarkAllChatMessagesRead({ roomId });
  const marked = useRef<number>(undefined);
  const latest = useLatest({ newest, isAtBottom });
  const markThrottled = useThrottle(
    () => {
      const { newest: seen, isAtBottom: isSeen } = latest.current;
      if (marked.current === seen || document.hidden || !isSeen()) return;
      marked.current = seen;
      // Administrators who aren't members of the chat have no unread messages to mark.
      const mark = () =>
        markAllChatMessagesRead().catch((error) => {
          if (!CombinedGraphQLErrors.is(error)) throw error;
        });
      void retryUntilSuccess(mark);
    },
    1000,
    { trailing: true },
  );
  // Before the messages have loaded, a call would only delay marking them.
  const markSeen = useCallback(() => {
    if (latest.current.newest) markThrottled();
  }, [latest, markThrottled]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new message is to be marked
  useEffect(() => {
    return hasPagedBack ? undefined : afterPaint(markSeen);
  }, [newest, hasPagedBack, markSeen]);
  useEffect(() => {
    document.addEventListener('visibilitychange', markSeen);
    return () => document.removeEventListener('visibilitychange', markSeen);
  }, [markSeen]);
  return markSeen;
}
