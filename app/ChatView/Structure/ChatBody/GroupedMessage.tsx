import LiveProfileIcon from 'app/_components/elements/LiveProfileIcon';
import { ProfileOpener } from 'app/_components/elements/ProfileOpener';
import type { GroupedChatMessage } from 'app/graphql/hooks/chat';
import dayjs from 'dayjs';
import calendar from 'dayjs/plugin/calendar';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import { memo } from 'react';
import { Message } from './Message';
import { UserName } from './UserName';

dayjs.extend(calendar);
dayjs.extend(localizedFormat);

/** Values that all message groups share. */
export interface Reader {
  userId: number | undefined;
  isMobile: boolean;
  /** Part of the props, so that "Today" becomes "Yesterday" after midnight. */
  today: string;
}

interface GroupedMessageProps {
  groupedMessage: GroupedChatMessage;
  reader: Reader;
}

/** Consecutive messages of one member, under their name and the time of the first message. */
export const GroupedMessage = memo(function GroupedMessage({ groupedMessage, reader }: GroupedMessageProps) {
  const { user, messages } = groupedMessage;
  const timestamp = messages[0]?.timestamp;
  const time = timestamp ? dayjs.unix(timestamp) : undefined;
  return (
    // biome-ignore lint/a11y/useSemanticElements: an `li` must be a direct child of its list, but there are blocks in between
    <div role="listitem" className={`chat-message-group ${user.id === reader.userId ? 'is-own' : ''}`}>
      <ProfileOpener userId={user.id}>
        <LiveProfileIcon user={user} size={reader.isMobile ? 25 : 40} />
      </ProfileOpener>
      <div className="messages">
        <div className="sender">
          <UserName user={user} />
          {time && <time dateTime={time.toISOString()}>( {time.calendar(reader.today)} )</time>}
        </div>
        {messages.map((message, index) => (
          <Message key={message.uuid} message={message} showTimeOnHover={index > 0} />
        ))}
      </div>
    </div>
  );
});
