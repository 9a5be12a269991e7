/*
 * Keeps a visually hidden live log of what other members write, so that screen readers read it out
 * while the chat is open.
 */
import { stripTags } from 'app/_helpers/stripTags';
import type { ChatMessage } from 'app/graphql/hooks/chat';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import styled from 'app/theme/styled';
import { visuallyHidden } from 'app/theme/visuallyHidden';
import { useState } from 'react';

const MAX_ANNOUNCED = 5;

/** Announces messages that others have written since the chat was opened to screen readers, each once. */
export function Announcements({ messages }: { messages: readonly ChatMessage[] }) {
  const { data: user } = useUser();
  // Fixed at the first render, so the messages must be there by then; ChatBody waits for the
  // initial load.
  const [openedAt] = useState(() => messages.findLast(({ id }) => id > 0)?.id ?? 0);
  // With ids 7, 8, 9 and `openedAt` 8, this is 2, so only 9 is new. Without a match, -1 + 1 starts
  // at 0.
  const first = messages.findLastIndex(({ id }) => id > 0 && id <= openedAt) + 1;
  const newMessages = messages
    .slice(first)
    .filter((message) => message.id > 0 && message.user.id !== user?.id);
  return (
    <StyledLog role="log" aria-live="polite">
      {newMessages.slice(-MAX_ANNOUNCED).map(({ uuid, user: { displayName }, content, atoms }) => (
        <p key={uuid}>
          {displayName}: {stripTags(content)} {atoms.map(({ name }) => name).join(', ')}
        </p>
      ))}
    </StyledLog>
  );
}

const StyledLog = styled.div`
  ${visuallyHidden}
`;
