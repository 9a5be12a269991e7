import { MessageHTMLContent } from 'app/_components/HTMLContent';
import type { ChatMessage } from 'app/graphql/hooks/chat';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import dayjs from 'dayjs';
import { memo } from 'react';
import { AtomTemplate } from './AtomTemplate';

interface MessageProps {
  message: ChatMessage;
  showTimeOnHover?: boolean;
}

/** One message; paler until the server has it. */
export const Message = memo(function Message({ message, showTimeOnHover = true }: MessageProps) {
  const { id, content, timestamp, atoms } = message;
  return (
    <StyledMessage className="chat-message" isSent={id !== 0}>
      {showTimeOnHover && (
        <StyledTime className="message-time">{dayjs.unix(timestamp).format('h:mmA')}</StyledTime>
      )}
      {content && <MessageHTMLContent textContent={content} />}
      {atoms.map((atom) => (
        <AtomTemplate key={atom.id} atom={atom} />
      ))}
    </StyledMessage>
  );
});

const StyledMessage = styled('div', { shouldForwardProp: (name) => name !== 'isSent' })<{ isSent: boolean }>`
  color: ${({ theme, isSent }) => (isSent ? theme.color.neutral[600] : theme.color.fadedText)};
  font-size: 1rem;
  line-height: 1.4;
  overflow-wrap: anywhere;
  user-select: text;
  p {
    margin: 0;
  }
  .message-time {
    opacity: 0;
    transition: opacity 0.1s;
  }
  &:hover .message-time {
    opacity: 1;
  }
`;

const StyledTime = styled(T7)`
  position: absolute;
  left: 1rem;
  color: ${({ theme }) => theme.color.fadedText};
  line-height: 1.4rem;
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    display: none;
  }
`;
