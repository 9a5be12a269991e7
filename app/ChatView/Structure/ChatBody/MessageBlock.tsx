import type { GroupedChatMessage } from 'app/graphql/hooks/chat';
import { memo, type RefObject, startTransition, useEffect, useRef, useState } from 'react';
import { GroupedMessage, type Reader } from './GroupedMessage';

/** Groups that have never been on screen are taken to be this high, in pixels. */
export const USUAL_HEIGHT = 60;

/** A block is drawn before it comes into view. */
const NEAR = '1000px 0px';

interface MessageBlockProps {
  groups: readonly GroupedChatMessage[];
  reader: Reader;
  isDrawnAtFirst: boolean;
  containerRef: RefObject<HTMLElement | null>;
}

/** Some groups of messages. Away from the reader only their height is kept. */
export const MessageBlock = memo(function MessageBlock({
  groups,
  reader,
  isDrawnAtFirst,
  containerRef,
}: MessageBlockProps) {
  const block = useRef<HTMLDivElement>(null);
  const [heightAway, setHeightAway] = useState(isDrawnAtFirst ? undefined : groups.length * USUAL_HEIGHT);
  useEffect(() => {
    const observer = new IntersectionObserver(
      (entries) => {
        const { isIntersecting, boundingClientRect } = entries.at(-1) as IntersectionObserverEntry;
        startTransition(() => setHeightAway(isIntersecting ? undefined : boundingClientRect.height));
      },
      { root: containerRef.current, rootMargin: NEAR },
    );
    if (block.current) observer.observe(block.current);
    return () => observer.disconnect();
  }, [containerRef]);
  return (
    <div ref={block} style={{ height: heightAway }}>
      {heightAway === undefined &&
        groups.map((group) => (
          <GroupedMessage key={group.messages[0]?.uuid} groupedMessage={group} reader={reader} />
        ))}
    </div>
  );
}, isSame);

function isSame({ groups, ...before }: MessageBlockProps, { groups: newGroups, ...now }: MessageBlockProps) {
  return (
    before.reader === now.reader &&
    groups.length === newGroups.length &&
    groups.every((group, place) => group === newGroups[place])
  );
}
