/*
 * Renders a room's cover next to a switch for its posts in the home feed. The position of the
 * switch comes from the room passed in, and a change goes straight to a mutation.
 */
import type { GetRoomsQuery } from '__generated__/operations';
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements';
import { Cover } from 'app/_views/ListViews/ListItems/Base/Cover';
import { CoverType } from 'app/_views/ListViews/ListItems/Base/CoverType';
import { useSetHideRoomPostsFromHomefeed } from 'app/graphql/hooks/rooms/mutations/useSetHideRoomPostsFromHomefeed';
import { useSetShowRoomPostsInHomefeed } from 'app/graphql/hooks/rooms/mutations/useSetShowRoomPostsInHomefeed';
import styled from 'app/theme/styled';

/**
 * Picked from the query result, so removing one of these fields from the query becomes a type
 * error here.
 */
type Room = Pick<
  GetRoomsQuery['getRooms'][number],
  'homefeedRemovalLocked' | 'iconUrl' | 'id' | 'name' | 'showPostsInHomefeed'
>;

export function RoomSettingRow({ room }: { room: Room }) {
  // Showing and hiding are separate mutations, both bound to this room. The new position of the
  // switch decides which one runs.
  const { setShowRoomPostsInHomefeed } = useSetShowRoomPostsInHomefeed({ roomId: room.id });
  const { setHideRoomPostsFromHomefeed } = useSetHideRoomPostsFromHomefeed({ roomId: room.id });
  // A missing flag counts as off and a missing lock as unlocked.
  return (
    <StyledRow>
      <StyledIcon>
        <Cover type={CoverType.room} coverUrl={room.iconUrl} crop size={36} />
      </StyledIcon>
      <Checkbox
        variant={CheckboxVariant.switch}
        inlineLabel
        fullWidth
        label={room.name}
        checked={room.showPostsInHomefeed ?? false}
        locked={room.homefeedRemovalLocked ?? false}
        onChange={(_event, checked) =>
          checked ? setShowRoomPostsInHomefeed() : setHideRoomPostsFromHomefeed()
        }
      />
    </StyledRow>
  );
}

const StyledRow = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  padding-bottom: 0.5rem;
`;

/**
 * With border-box the borders are part of the 2.5rem: at a root size of 16px, 40 minus 2 x 2
 * leaves 36px, the size given to the cover.
 */
const StyledIcon = styled.div`
  flex: none;
  box-sizing: border-box;
  width: 2.5rem;
  height: 2.5rem;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  overflow: hidden;
`;
