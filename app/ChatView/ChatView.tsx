import { RoomUnavailable } from 'app/_components/RoomUnavailable';
import { toInteger } from 'app/_helpers/toInteger';
import { useOutbox } from 'app/graphql/hooks/chat/useOutboxes';
import { useLiveRoom } from 'app/graphql/hooks/rooms/useLiveRoom';
import { useRouteParams } from 'app/navigation/routeParams';
import styled from 'app/theme/styled';
import { type DragEvent, useState, useSyncExternalStore } from 'react';
import { DropOverlay } from './DropOverlay';
import { RoomContextProvider } from './RoomContext';
import { ChatBody, ChatFooter, ChatHeader } from './Structure';
import { withCompatibleBrowserCheck } from './withCompatibleBrowserCheck';

/** The conversation of a room. Files that are dropped anywhere on it are sent to the room. */
export function ChatView({ roomId: givenId }: { roomId?: number }) {
  const roomId = toInteger(useRouteParams().roomId) || (givenId ?? 0);
  const { isUnavailable } = useLiveRoom(roomId);
  const outbox = useOutbox(roomId);
  // Keeps the composer of an unavailable chat while it contains text, so that the text can be copied.
  const hasLeftText = useSyncExternalStore(outbox.subscribe, () => isUnavailable && outbox.getText() !== '');
  const [isDragging, setDragging] = useState(false);
  const offerDrop = (event: DragEvent) => {
    if (!event.dataTransfer.types.includes('Files')) return;
    event.preventDefault();
    setDragging(true);
  };
  return (
    <RoomContextProvider value={{ roomId }}>
      <StyledScreen onDragEnter={offerDrop}>
        {isDragging && <DropOverlay roomId={roomId} onEnd={() => setDragging(false)} />}
        {/* Keyed by room, so that no text moves into another room's composer. */}
        {isUnavailable ? (
          <RoomUnavailable />
        ) : (
          <>
            <ChatHeader roomId={roomId} />
            <ChatBody key={`body ${roomId}`} roomId={roomId} />
          </>
        )}
        {(!isUnavailable || hasLeftText) && <ChatFooter key={`footer ${roomId}`} roomId={roomId} />}
      </StyledScreen>
    </RoomContextProvider>
  );
}

export default withCompatibleBrowserCheck(ChatView);

const StyledScreen = styled.div`
  position: relative;
  display: flex;
  flex-direction: column;
  height: 100%;
  overflow: hidden;
  background: ${({ theme }) => theme.color.white};
  color: ${({ theme }) => theme.color.neutral[600]};
`;
