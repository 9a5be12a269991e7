/*
 * Shows on a single line who is typing in the room of the surrounding context, as delivered by a
 * subscription.
 */
import { useRoomContext } from 'app/ChatView/RoomContext';
import { useTypingUsersInRoomSubscription } from 'app/graphql/hooks/chat';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';

export function RemoteTypingUsers() {
  const { typingUsers } = useTypingUsersInRoomSubscription({ roomId: useRoomContext().roomId ?? 0 });
  return (
    <StyledLine>
      {typingUsers.map(({ id, displayName }) => (
        <span key={id}>
          <b>{displayName}</b> <Translate id="is_typing" />
        </span>
      ))}
    </StyledLine>
  );
}

/**
 * The fixed height keeps the line's space when nobody is typing, and names that don't fit are cut
 * off.
 */
const StyledLine = styled.div`
  flex: 1;
  min-width: 0;
  height: 15px;
  overflow: hidden;
  line-height: 15px;
  text-overflow: ellipsis;
  white-space: nowrap;
  span + span {
    margin-inline-start: 8px;
  }
`;
