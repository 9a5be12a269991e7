import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import type { GroupedChatMessage } from 'app/graphql/hooks/chat';
import { sizeOf } from 'app/graphql/hooks/chat/query/useGroupedChatMessages';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import styled from 'app/theme/styled';
import { sumBy } from 'es-toolkit';
import { type RefObject, useMemo, useState } from 'react';
import { MessageBlock } from './MessageBlock';
import { messageStyles } from './messageStyles';
import { useNearness } from './useNearness';
import { useToday } from './useToday';

/** In pixels: the height of about five one-line groups. */
const BLOCK_HEIGHT = 280;

/** In pixels: the app's header, the chat's header and the composer take at least this much of the window's height. */
const AROUND_LIST = 160;

interface InfiniteMessageContainerProps {
  groupedChatMessages: readonly GroupedChatMessage[];
  containerRef: RefObject<HTMLElement | null>;
}

/**
 * The messages, the newest at the bottom. Only the blocks near the visible part render, however many messages there
 * are.
 */
export function InfiniteMessageContainer({
  groupedChatMessages,
  containerRef,
}: InfiniteMessageContainerProps) {
  const label = useTranslate({ id: 'chat_messages' });
  const watchNearness = useNearness(containerRef);
  const today = useToday();
  const { isMobile } = useMobileDesktopMedia();
  const userId = useUser().data?.id;
  const reader = useMemo(() => ({ userId, isMobile, today }), [userId, isMobile, today]);
  const [starts] = useState(() => new Set<string>());
  const blocks = cutIntoBlocks(groupedChatMessages, starts);
  const firstOnScreen = (blocks.at(-1)?.end ?? 0) - (window.innerHeight - AROUND_LIST);
  return (
    <StyledMessages role="list" aria-label={label}>
      {blocks.map(({ start, groups, height, end }) => (
        <MessageBlock
          key={start}
          groups={groups}
          usualHeight={height}
          reader={reader}
          isRenderedAtFirst={end > firstOnScreen}
          watchNearness={watchNearness}
        />
      ))}
    </StyledMessages>
  );
}

const StyledMessages = styled.div`
  ${messageStyles}
`;

interface Block {
  start: string;
  groups: GroupedChatMessage[];
  /** Estimated, in pixels. */
  height: number;
  /** The estimated distance of the block's lower edge from the top of the list, in pixels. */
  end: number;
}

/**
 * Splits the groups into blocks. A group that has started a block always starts one, so that blocks stay the same
 * when older messages load above them.
 */
function cutIntoBlocks(groups: readonly GroupedChatMessage[], starts: Set<string>) {
  const blocks: Block[] = [];
  let end = 0;
  for (const group of groups) {
    const start = group.messages[0]?.uuid ?? '';
    const height = usualHeightOf(group);
    const block = blocks.at(-1);
    end += height;
    if (block && block.height < BLOCK_HEIGHT && !starts.has(start)) {
      block.groups.push(group);
      block.height += height;
      block.end = end;
    } else blocks.push({ start, groups: [group], height, end });
  }
  for (const { start } of blocks) starts.add(start);
  return blocks;
}

/** Estimates the height of a group in pixels: the sender's name, and a line for every 200 characters. */
const usualHeightOf = ({ messages }: GroupedChatMessage) =>
  34 + sumBy(messages, (message) => 22 * Math.max(Math.ceil(sizeOf(message) / 200), 1));
