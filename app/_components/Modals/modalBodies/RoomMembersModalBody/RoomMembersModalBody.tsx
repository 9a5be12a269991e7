/*
 * Shows a room's members in a dialog, where administrators can also add and remove them. The
 * room's record supplies the list, of which only a part is rendered at first. Additions go through
 * a mutation hook whose progress dims the list and whose error appears above it, while RoomMember
 * handles a removal itself.
 */
import { useGrowingList } from 'app/_components/AutoComplete/useGrowingList';
import { Error as ErrorBox, Loader } from 'app/_components/elements';
import { Button } from 'app/_components/FormElements';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { useAddMembersToRoom, useRoom } from 'app/graphql/hooks/rooms';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useNavigate } from 'react-router';
import { AddMembers } from './AddMembers';
import { RoomMember } from './RoomMember';

interface RoomMembersProps {
  roomId: number;
  /** Administrators of the room can add and remove members here. */
  isRoomAdmin: boolean;
}

export function RoomMembersModalBody({ roomId, isRoomAdmin }: RoomMembersProps) {
  const { loading, error, data: room } = useRoom({ roomId });
  const { addMembersToRoom, loading: isAdding, error: addError } = useAddMembersToRoom({ roomId });
  // The limit caps the rendered rows and grow runs on scrolling, so a large room doesn't need all
  // its rows at once.
  const { limit, grow } = useGrowingList();
  const navigate = useNavigate();
  // Without a record's members and total, neither the list nor the button to view all is shown.
  // With 50 members in the record and a total of 120, both are.
  const { members = [], totalMembers = 0 } = room;
  // A direct message always has two members.
  const allowEdit = isRoomAdmin && room.type !== 'directMessage';

  // This replaces the whole body, including an open AddMembers form with its chosen users.
  if (loading) return <Loader isRelative size={30} text="Loading members..." />;
  return (
    <StyledBody>
      {error && <ErrorBox>Error Ocurred while loading members</ErrorBox>}
      {addError && !isAdding && <ErrorBox>Error Ocurred when assigning members</ErrorBox>}
      {members.length > 0 && (
        <StyledFrame aria-busy={isAdding}>
          <StyledList onScroll={grow}>
            {members.slice(0, limit).map((member) => (
              <RoomMember key={member.id} member={member} roomId={roomId} allowEdit={allowEdit} />
            ))}
          </StyledList>
          {isAdding && <Loader size={50} />}
        </StyledFrame>
      )}
      {totalMembers > members.length && (
        <Button
          tertiary
          center
          text={<Translate id="view_all" />}
          // The room's record may contain only some of the members. Their own page has all of them.
          onClick={() => void navigate(pathTo(routes.roomMembers, { roomId }))}
        />
      )}
      {allowEdit && (
        <AddMembers
          membersIds={members.map(({ id }) => id)}
          // Errors are shown above the list.
          onAdd={(users) => void addMembersToRoom(users).catch(() => undefined)}
        />
      )}
    </StyledBody>
  );
}

/**
 * In a parent that fits its content, 20rem counts as the wanted width. The limits of 100% then
 * hold the body to the parent's actual width.
 */
const StyledBody = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  width: 20rem;
  min-width: 100%;
  max-width: 100%;
`;

/**
 * Only the list is dimmed, so the loader next to it keeps its full strength.
 */
const StyledFrame = styled.div`
  position: relative;
  &[aria-busy='true'] ul {
    opacity: 0.5;
  }
`;

/**
 * The limited height makes the list itself scroll, which its onScroll handler depends on.
 */
const StyledList = styled.ul`
  max-height: 16rem;
  margin: 0;
  padding: 0.25rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  list-style: none;
  overflow-y: auto;
`;
