/*
 * Shows the name of a chat between its subscribe button and the buttons for members and further
 * actions. The room query decides between three states: an empty bar, an error text, or the full
 * header. The hooks all run before the first return, so the document title is set in each of these
 * states.
 */
import { MembersButton, MoreButton, SubscribeButton } from 'app/_components/Buttons';
import { Error as ErrorText } from 'app/_components/elements';
import { useDocumentTitle } from 'app/_helpers/hooks/useDocumentTitle';
import { HEADER_HEIGHT } from 'app/ChatView/Structure/constants';
import { useUnreadNotificationCounts } from 'app/graphql/hooks/notifications/UnreadNotificationsContext';
import { useRoom } from 'app/graphql/hooks/rooms';
import styled from 'app/theme/styled';
import { useMoreOptionsItems } from './useMoreOptionsItems';

/** The header of a chat. Also sets the document title, with the number of unread messages. */
export function ChatHeader({ roomId }: { roomId: number }) {
  const { loading, error, data: room } = useRoom({ roomId });
  const items = useMoreOptionsItems({ roomId });
  const { unreadCount } = useUnreadNotificationCounts(`l${roomId}`);
  // With 3 unread messages, a room named Cake gives "(3) Cake"; with none, just "Cake". Until the
  // name has loaded, the hook gets no title.
  useDocumentTitle(room.name && (unreadCount ? `(${unreadCount}) ${room.name}` : room.name));

  const { name, members, totalMembers } = room;
  // The empty bar has the full height, so the chat below doesn't move when the name arrives. A
  // name that is already known stays visible while the room loads again.
  if (loading && !name) return <StyledHeader />;
  // Compares with `undefined`, so that an empty name or a total of 0 isn't taken for an error.
  if (error || name === undefined || !members || totalMembers === undefined)
    return (
      <StyledHeader>
        <ErrorText>An error occurred while loading room info.</ErrorText>
      </StyledHeader>
    );
  return (
    <StyledHeader>
      <SubscribeButton roomId={roomId} active={room.isSubscribed} />
      <StyledName title={name}>{name}</StyledName>
      <MembersButton room={{ id: roomId, members, totalMembers }} />
      <StyledMenu>
        <MoreButton items={items} />
      </StyledMenu>
    </StyledHeader>
  );
}

const StyledHeader = styled.header`
  display: flex;
  flex: none;
  align-items: center;
  gap: 0.75rem;
  box-sizing: border-box;
  width: 100%;
  height: ${HEADER_HEIGHT}px;
  padding-inline: 1rem 0.25rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  box-shadow: ${({ theme }) => theme.shadow.light};
  font-weight: bold;
  font-size: 1.3rem;
  z-index: 1;
`;

const StyledName = styled.h1`
  overflow: hidden;
  margin: 0;
  font: inherit;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

const StyledMenu = styled.div`
  flex: none;
  margin-inline-start: auto;
`;
