import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { Button } from 'app/_components/FormElements';
import { afterPaint } from 'app/_helpers/afterPaint';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useThrottle } from 'app/_helpers/hooks/useThrottle';
import { useReconnection } from 'app/graphql/client/reconnection';
import { useChatMessageSentSubscription, useGroupedChatMessages } from 'app/graphql/hooks/chat';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import { type RefObject, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Announcements } from './Announcements';
import { InfiniteMessageContainer } from './InfiniteMessageContainer';
import { useReadMarking } from './useReadMarking';

/** Older messages are fetched this close to the top, in pixels. */
const FETCH_ZONE = 50;

/** The room's messages. New ones scroll the list to its end; nothing else moves what the member is reading. */
export default function ChatBody({ roomId }: { roomId: number }) {
  const {
    data: groups,
    initialLoad,
    hasMore,
    loadingFetchMore,
    ...history
  } = useGroupedChatMessages({ roomId });
  useChatMessageSentSubscription({ roomId });
  const label = useTranslate({ id: 'chat_messages' });
  const container = useRef<HTMLDivElement>(null);
  /** Whether the member has scrolled up. */
  const isAway = useRef(false);
  /**
   * Whether the member has loaded older messages. Reset when they write, when the phone wakes up and after a
   * reconnection.
   */
  const [hasPagedBack, setPagedBack] = useState(false);
  const messages = useMemo(() => groups.flatMap((group) => group.messages), [groups]);
  const last = messages.at(-1);
  const newest = last?.uuid;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new message brings the list to its end
  useLayoutEffect(() => {
    if (isAway.current) scrollToBottom(container);
  }, [newest]);

  // Loads what was written while the chat was closed or the phone asleep.
  const latest = useLatest({ isKnown: newest !== undefined, refresh: history.refresh });
  useEffect(() => {
    // Cached messages are painted first.
    const callOff = latest.current.isKnown ? afterPaint(() => void latest.current.refresh()) : undefined;
    const resume = async () => {
      await latest.current.refresh();
      scrollToBottom(container);
      setPagedBack(false);
    };
    document.addEventListener('resume', resume);
    return () => {
      callOff?.();
      document.removeEventListener('resume', resume);
    };
  }, [latest]);
  useReconnection(() => setPagedBack(false));
  // Writing counts as reading: a phone has no pointer movement that would show it.
  const userId = useUser().data?.id;
  const ownAnswer = last?.user.id === userId ? newest : undefined;
  useEffect(() => {
    if (ownAnswer) setPagedBack(false);
  }, [ownAnswer]);

  const markSeen = useReadMarking({
    roomId,
    newest: messages.findLast(({ id }) => id > 0)?.id,
    hasPagedBack,
    isAtBottom: () => !isAway.current,
  });

  // When an element grows, such as an image that loads, the browser keeps the content above it in place, which pushes
  // the latest message out of view. That is only right for members who have scrolled up.
  const holdPlace = () => {
    if (!container.current) return;
    isAway.current = distanceToBottom(container.current) > 1;
    container.current.style.overflowAnchor = isAway.current ? 'auto' : '';
  };

  const fetchMore = () => {
    setPagedBack(true);
    history.fetchMore().catch(() => undefined);
  };
  /** Measured from the end, which doesn't move when older messages are added above. */
  const lastPosition = useRef(0);
  const followScrolling = useThrottle(
    () => {
      if (!container.current) return;
      const position = distanceToBottom(container.current);
      const isMovingUp = position > lastPosition.current;
      const isNearTop = distanceToTop(container.current) < FETCH_ZONE;
      if (isNearTop && isMovingUp && hasMore && !loadingFetchMore) fetchMore();
      lastPosition.current = position;
    },
    1000,
    { trailing: true },
  );

  const isLoading = history.loading && !loadingFetchMore;
  return (
    <>
      <StyledArea
        ref={container}
        role="region"
        aria-label={label}
        tabIndex={0}
        onScroll={() => {
          holdPlace();
          followScrolling();
        }}
        onPointerOver={markSeen}
        onFocus={markSeen}
      >
        {groups.length > 0 ? (
          <div>
            {loadingFetchMore && (
              <StyledTop>
                <Loader size={40} isRelative />
              </StyledTop>
            )}
            {hasMore && (
              <StyledTop>
                <Button tertiary withBorder width="auto" text="Fetch more" onClick={fetchMore} />
              </StyledTop>
            )}
            {!history.loading && !hasMore && !initialLoad && (
              <StyledTop>
                <T7>~ Showing All Messages ~</T7>
              </StyledTop>
            )}
            <InfiniteMessageContainer groupedChatMessages={groups} containerRef={container} />
          </div>
        ) : (
          <StyledMiddle>
            {isLoading && <Loader size={100} isRelative />}
            {!isLoading && history.error && (
              <FailedLoad
                error={{ message: 'Error Loading Chat messages' }}
                onRetry={() => history.refetch()}
              />
            )}
          </StyledMiddle>
        )}
      </StyledArea>
      {!isLoading && <Announcements messages={messages} />}
    </>
  );
}

function scrollToBottom({ current: list }: RefObject<HTMLElement | null>) {
  if (list) list.scrollTop = list.scrollHeight;
}

/** The list is reversed: scroll positions count from its end, as negative numbers. */
const distanceToBottom = (list: HTMLElement) => Math.abs(list.scrollTop);

const distanceToTop = (list: HTMLElement) => list.scrollHeight - list.clientHeight - distanceToBottom(list);

/*
 * In a reversed list, the distance from the end stays the same when older messages load above, the composer grows or
 * the phone's keyboard opens.
 */
const StyledArea = styled.div`
  /* So that a new message causes no layout or paint outside the list. */
  contain: strict;
  position: relative;
  display: flex;
  flex: 1;
  flex-direction: column-reverse;
  min-height: 0;
  overflow: hidden auto;
  overflow-anchor: none;
  /* With an opaque background, the browser scrolls without repainting. */
  background: ${({ theme }) => theme.color.white};
  overscroll-behavior: contain;
  ${innerFocusRing}
`;

const StyledTop = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  height: 2.75rem;
  color: ${({ theme }) => theme.color.fadedText};
`;

const StyledMiddle = styled.div`
  display: flex;
  flex: 1;
  align-items: center;
  justify-content: center;
`;
