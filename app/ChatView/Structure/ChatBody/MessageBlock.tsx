import type { GroupedChatMessage } from 'app/graphql/hooks/chat';
import { memo, useEffect, useRef, useState } from 'react';
import { GroupedMessage, type Reader } from './GroupedMessage';
import type { useNearness } from './useNearness';

interface MessageBlockProps {
  groups: readonly GroupedChatMessage[];
  /** The estimated height in pixels, used until the block has been on screen. */
  usualHeight: number;
  reader: Reader;
  isRenderedAtFirst: boolean;
  watchNearness: ReturnType<typeof useNearness>;
}

/** Several message groups. Far from the visible part of the list, only an empty element of the same height renders. */
export const MessageBlock = memo(function MessageBlock({
  groups,
  usualHeight,
  reader,
  isRenderedAtFirst,
  watchNearness,
}: MessageBlockProps) {
  const block = useRef<HTMLDivElement>(null);
  const [heightAway, setHeightAway] = useState(isRenderedAtFirst ? undefined : usualHeight);
  useEffect(() => {
    if (!block.current) return;
    return watchNearness(block.current, ({ isIntersecting, boundingClientRect }) =>
      setHeightAway(isIntersecting ? undefined : boundingClientRect.height),
    );
  }, [watchNearness]);
  return (
    <div ref={block} className="message-block" style={{ height: heightAway }}>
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
    groups.every((group, index) => group === newGroups[index])
  );
}
