import LiveProfileIcon from 'app/_components/elements/LiveProfileIcon';
import { ProfileOpener } from 'app/_components/elements/ProfileOpener';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import type { GroupedChatMessage } from 'app/graphql/hooks/chat';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import dayjs from 'dayjs';
import calendar from 'dayjs/plugin/calendar';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import { memo } from 'react';
import { Message } from './Message';
import { UserName } from './UserName';

dayjs.extend(calendar);
dayjs.extend(localizedFormat);

interface GroupedMessageProps {
  groupedMessage: GroupedChatMessage;
  /** "Today" is another day tomorrow. */
  today: string;
}

/** What one member has written in a row, under their name and the time of the first message. */
export const GroupedMessage = memo(function GroupedMessage({ groupedMessage, today }: GroupedMessageProps) {
  const { user, messages } = groupedMessage;
  const { isMobile } = useMobileDesktopMedia();
  const isOwn = useUser().data?.id === user.id;
  const time = dayjs.unix(messages[0]?.timestamp ?? 0);
  return (
    <StyledGroup role="listitem" className="chat-message-group" isOwn={isOwn}>
      <StyledPicture>
        <ProfileOpener userId={user.id}>
          <LiveProfileIcon user={user} size={isMobile ? 25 : 40} />
        </ProfileOpener>
      </StyledPicture>
      <StyledHeader>
        <UserName user={user} />
        <StyledTime dateTime={time.toISOString()}>( {time.calendar(today)} )</StyledTime>
      </StyledHeader>
      {messages.map((message, place) => (
        <Message key={message.uuid} message={message} showTimeOnHover={place > 0} />
      ))}
    </StyledGroup>
  );
});

const StyledGroup = styled('div', { shouldForwardProp: (name) => name !== 'isOwn' })<{ isOwn: boolean }>`
  position: relative;
  box-sizing: border-box;
  min-height: 3.5rem;
  padding: 0.5rem 1rem 0.5rem 4.25rem;
  &::before {
    content: '';
    position: absolute;
    inset: 0.5rem auto 0.5rem 0.25rem;
    width: 3px;
    border-radius: 2px;
    background: ${({ theme, isOwn }) => (isOwn ? theme.color.primary : theme.color.neutral[200])};
  }
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    padding-inline: 2.5rem 0.5rem;
    &::before {
      display: none;
    }
  }
`;

const StyledPicture = styled.div`
  position: absolute;
  top: 0.5rem;
  left: 1rem;
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    left: 0.5rem;
  }
`;

const StyledHeader = styled.div`
  display: flex;
  align-items: baseline;
  gap: 0.5rem;
`;

const StyledTime = styled(T7.withComponent('time'))`
  color: ${({ theme }) => theme.color.fadedText};
  white-space: nowrap;
`;
