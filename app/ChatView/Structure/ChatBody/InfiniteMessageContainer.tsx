import type { GroupedChatMessage } from 'app/graphql/hooks/chat';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { type RefObject, startTransition, useEffect, useRef, useState } from 'react';
import { GroupedMessage } from './GroupedMessage';
import { useToday } from './useToday';

/** How many groups are drawn at first, and how many more when the reader comes near. */
const STEP = 20;
const NEAR = '1500px 0px 0px';

interface InfiniteMessageContainerProps {
  groupedChatMessages: readonly GroupedChatMessage[];
  containerRef: RefObject<HTMLElement | null>;
}

/** The messages, the newest at the bottom. Of a long history only as much is drawn as the reader has scrolled to. */
export function InfiniteMessageContainer({
  groupedChatMessages,
  containerRef,
}: InfiniteMessageContainerProps) {
  const label = useTranslate({ id: 'chat_messages' });
  const today = useToday();
  const top = useRef<HTMLDivElement>(null);
  const [drawn, setDrawn] = useState(STEP);
  const isWhole = drawn >= groupedChatMessages.length;

  useEffect(() => {
    if (isWhole || !top.current) return;
    const observer = new IntersectionObserver(
      ([entry]) => {
        if (entry?.isIntersecting) startTransition(() => setDrawn(drawn + STEP));
      },
      { root: containerRef.current, rootMargin: NEAR },
    );
    observer.observe(top.current);
    return () => observer.disconnect();
  }, [isWhole, drawn, containerRef]);

  return (
    <>
      <div ref={top} />
      <StyledList aria-label={label}>
        {groupedChatMessages.slice(-drawn).map((group) => (
          <GroupedMessage key={group.messages[0]?.uuid} groupedMessage={group} today={today} />
        ))}
      </StyledList>
    </>
  );
}

const StyledList = styled.ol`
  margin: 0;
  padding: 0;
  list-style: none;
`;
