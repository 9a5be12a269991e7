/*
 * Renders a tile for the help desk, training and chat rooms of an app, as far as they exist. What
 * a click does is up to the caller, who supplies a factory for the handlers.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faComments } from '@fortawesome/free-solid-svg-icons/faComments';
import { faGraduationCap } from '@fortawesome/free-solid-svg-icons/faGraduationCap';
import { faHeadset } from '@fortawesome/free-solid-svg-icons/faHeadset';
import { Glyph } from 'app/_components/Icon/Glyph';
import type { MiniAppRooms } from 'app/_components/Platform/Utils/miniApps';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';

interface RoomsInfoProps {
  rooms: MiniAppRooms;
  /** Creates the click handler of a tile. "loop" is the server's legacy term for a room. */
  action: (roomId: number | string, kind: 'chat' | 'loop') => () => void;
}

/** Links to the rooms that were created with an app. */
export function RoomsInfo({ rooms, action }: RoomsInfoProps) {
  // A plain function that returns an element, not a component. A missing room id gives null, so an
  // app with just a chat room shows one tile. The action is called during rendering and must
  // return the handler, so it shouldn't open the room itself.
  const tile = (
    roomId: number | string | undefined,
    kind: 'chat' | 'loop',
    icon: IconDefinition,
    label: string,
  ) =>
    roomId ? (
      <StyledTile type="button" onClick={action(roomId, kind)}>
        <Glyph icon={icon} />
        <span>{label}</span>
      </StyledTile>
    ) : null;
  return (
    <StyledTiles>
      {tile(rooms.help_desk, 'loop', faHeadset, 'Help Desk')}
      {tile(rooms.training, 'loop', faGraduationCap, 'Training')}
      {tile(rooms.chat, 'chat', faComments, 'Chat')}
    </StyledTiles>
  );
}

const StyledTiles = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: space-evenly;
  gap: 0.5rem;
  max-width: 400px;
`;

/**
 * The svg rule enlarges the glyph without affecting the label beside it.
 */
const StyledTile = styled.button`
  ${bareButton}
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 0.5rem;
  width: 100px;
  padding: 0.75rem 0.5rem;
  border-radius: 6px;
  background: ${({ theme }) => theme.color.neutral[50]};
  svg {
    font-size: 3rem;
  }
  ${focusRing}
`;
