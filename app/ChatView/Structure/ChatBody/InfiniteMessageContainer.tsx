import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import type { GroupedChatMessage } from 'app/graphql/hooks/chat';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import styled from 'app/theme/styled';
import { type RefObject, useMemo, useState } from 'react';
import { MessageBlock, USUAL_HEIGHT } from './MessageBlock';
import { messageStyles } from './messageStyles';
import { useNearness } from './useNearness';
import { useToday } from './useToday';

const BLOCK_SIZE = 5;

/** In pixels: so much of every window the app's header, the chat's and the composer take at least. */
const AROUND_LIST = 160;

interface InfiniteMessageContainerProps {
  groupedChatMessages: readonly GroupedChatMessage[];
  containerRef: RefObject<HTMLElement | null>;
}

/** The messages, the newest at the bottom. However many there are, only the blocks around the reader are drawn. */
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
  const firstOnScreen = groupedChatMessages.length - (window.innerHeight - AROUND_LIST) / USUAL_HEIGHT;
  return (
    <StyledMessages role="list" aria-label={label}>
      {blocks.map(({ start, place, groups }) => (
        <MessageBlock
          key={start}
          groups={groups}
          reader={reader}
          isDrawnAtFirst={place + groups.length > firstOnScreen}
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
  /** Of its first group in the list. */
  place: number;
  groups: GroupedChatMessage[];
}

/** What has begun a block does so for good, also when older messages come in before it. */
function cutIntoBlocks(groups: readonly GroupedChatMessage[], starts: Set<string>) {
  const blocks: Block[] = [];
  for (const [place, group] of groups.entries()) {
    const start = group.messages[0]?.uuid ?? '';
    const block = blocks.at(-1);
    if (block && block.groups.length < BLOCK_SIZE && !starts.has(start)) block.groups.push(group);
    else blocks.push({ start, place, groups: [group] });
  }
  for (const { start } of blocks) starts.add(start);
  return blocks;
}
