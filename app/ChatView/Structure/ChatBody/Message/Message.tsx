/*
 * Renders a message's time, HTML content and files, leaving out the content element when there is
 * no text.
 */
import { MessageHTMLContent } from 'app/_components/HTMLContent';
import type { ChatMessage } from 'app/graphql/hooks/chat';
import dayjs from 'dayjs';
import { memo } from 'react';
import { AtomTemplate } from './AtomTemplate';

interface MessageProps {
  /**
   * Compared by reference in `memo`, so a changed message has to be a new object to render again.
   */
  message: ChatMessage;
  /**
   * False for the first message of a group, whose time already stands beside the sender's name.
   */
  showTimeOnHover?: boolean;
}

/** One message, in a fainter color until the server has confirmed it. */
export const Message = memo(function Message({ message, showTimeOnHover = true }: MessageProps) {
  const { id, content, timestamp, atoms } = message;
  return (
    <div className={`chat-message ${id === 0 ? 'is-unsent' : ''}`}>
      {showTimeOnHover && timestamp && (
        <time className="message-time">{dayjs.unix(timestamp).format('h:mmA')}</time>
      )}
      {content && <MessageHTMLContent textContent={content} />}
      {atoms.map((atom) => (
        <AtomTemplate key={atom.id} atom={atom} />
      ))}
    </div>
  );
});
