import type { GroupedChatMessage } from 'app/graphql/hooks/chat';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { type RefObject, useState } from 'react';
import { MessageBlock } from './MessageBlock';
import { useToday } from './useToday';

const BLOCK_SIZE = 5;

/** So many blocks at the end are drawn at once; they fill the largest screens. */
const DRAWN_AT_FIRST = 4;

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
  const today = useToday();
  const [starts] = useState(() => new Set<string>());
  const blocks = cutIntoBlocks(groupedChatMessages, starts);
  return (
    // biome-ignore lint/a11y/useSemanticElements: the blocks stand between the list and its items
    <div role="list" aria-label={label}>
      {blocks.map(({ start, groups }, place) => (
        <MessageBlock
          key={start}
          groups={groups}
          today={today}
          isDrawnAtFirst={place >= blocks.length - DRAWN_AT_FIRST}
          containerRef={containerRef}
        />
      ))}
    </div>
  );
}

interface Block {
  start: string;
  groups: GroupedChatMessage[];
}

/** What has begun a block does so for good, also when older messages come in before it. */
function cutIntoBlocks(groups: readonly GroupedChatMessage[], starts: Set<string>) {
  const blocks: Block[] = [];
  for (const group of groups) {
    const start = group.messages[0]?.uuid ?? '';
    const block = blocks.at(-1);
    if (block && block.groups.length < BLOCK_SIZE && !starts.has(start)) block.groups.push(group);
    else blocks.push({ start, groups: [group] });
  }
  for (const { start } of blocks) starts.add(start);
  return blocks;
}
