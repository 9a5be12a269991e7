/*
 * Looks up a room's presence and draws a green or grey dot, or nothing if the room has no online
 * status.
 */
import { useRoomOnlinePresence } from 'app/graphql/hooks/user/OnlinePresenceContext';
import styled from 'app/theme/styled';

interface OnlineStatusIndicatorProps {
  id: number | string;
  formType?: string;
}

/** Shows whether the other member of a direct message is online. */
export function OnlineStatusIndicator({ id, formType }: OnlineStatusIndicatorProps) {
  // Accepts a plain number or an id with one leading character: `'42'` gives 42 directly, while
  // `'x42'` isn't a number, so its first character is dropped and 42 is parsed from the rest.
  const roomId = Number(id) || Number.parseInt(String(id).slice(1), 10);
  const { hasOnlineStatus, isOnline } = useRoomOnlinePresence({ roomId, roomType: formType });
  if (!hasOnlineStatus) return null;
  const label = isOnline ? 'Online' : 'Offline';
  return (
    <StyledDot
      role="img"
      aria-label={label}
      title={label}
      style={{ background: isOnline ? '#28c628' : '#a2a0a0' }}
    />
  );
}

const StyledDot = styled.span`
  position: absolute;
  top: 0.5rem;
  left: -0.2rem;
  width: 0.5rem;
  height: 0.5rem;
  border: 1px solid white;
  border-radius: 50%;
`;
