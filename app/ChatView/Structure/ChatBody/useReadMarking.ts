import { CombinedGraphQLErrors } from '@apollo/client';
import { afterPaint } from 'app/_helpers/afterPaint';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useThrottle } from 'app/_helpers/hooks/useThrottle';
import { keepTrying } from 'app/_helpers/nextTry';
import { useMarkAllChatMessagesRead } from 'app/graphql/hooks/chat';
import { useEffect, useRef } from 'react';

interface Options {
  roomId: number;
  /** The id of the newest message that the server has; none while there is nothing to read. */
  newest: number | undefined;
  /** The member may be reading older messages. */
  hasPagedBack: boolean;
  isAtBottom: () => boolean;
}

/**
 * Marks the room read when the member has its newest message before their eyes, which a page in the background is not.
 * Whoever has paged back first has to touch the list or write. Answers what to call then.
 */
export function useReadMarking({ roomId, newest, hasPagedBack, isAtBottom }: Options) {
  const { markAllChatMessagesRead } = useMarkAllChatMessagesRead({ roomId });
  const marked = useRef<number>(undefined);
  const latest = useLatest({ newest, isAtBottom });
  const markSeen = useThrottle(
    () => {
      const { newest: seen, isAtBottom: isSeen } = latest.current;
      if (!seen || marked.current === seen || document.hidden || !isSeen()) return;
      marked.current = seen;
      // Whoever only looks into a chat as an administrator has nothing to mark.
      const mark = () =>
        markAllChatMessagesRead().catch((error) => {
          if (!CombinedGraphQLErrors.is(error)) throw error;
        });
      void keepTrying(mark);
    },
    1000,
    { trailing: true },
  );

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
