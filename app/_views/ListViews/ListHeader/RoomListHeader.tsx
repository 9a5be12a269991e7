/*
 * Fills the generic list header for a room. The name comes from the props, while the room query
 * supplies the loading state and the icon's address. That address goes through the crop hook,
 * whose result becomes the picture in the tile; as long as there is no result, the tile is left
 * with the broadcast icon.
 */
import { faTowerBroadcast } from '@fortawesome/free-solid-svg-icons/faTowerBroadcast';
import { Icon } from 'app/_components/Icon';
import { useImageCrop } from 'app/_helpers/hooks/useImageCrop';
import { toInteger } from 'app/_helpers/toInteger';
import { useRoom } from 'app/graphql/hooks/rooms';
import styled from 'app/theme/styled';
import { ListHeader } from './ListHeader';
import { RoomListTopRightButtons } from './RoomListTopRightButtons';

interface RoomListHeaderProps {
  roomId: string;
  roomName: string;
  subscribed: boolean;
}

export function RoomListHeader({ roomId, roomName, subscribed }: RoomListHeaderProps) {
  // `useRoom` takes a number while the buttons take the string, so the ID is converted just for
  // this call.
  const { loading, data: room } = useRoom({ roomId: toInteger(roomId) });
  // `iconUrl` is read without a check of `loading`, so this relies on `data` being an object from
  // the first render on.
  const icon = useImageCrop({ src: room.iconUrl, size: 40, crop: true });
  return (
    <ListHeader
      name={roomName}
      loading={loading}
      topLeftComponent={
        <StyledTile
          icon={faTowerBroadcast}
          iconComponent={icon ? <StyledPicture src={icon} alt="" /> : undefined}
        />
      }
      topRightComponent={<RoomListTopRightButtons roomId={roomId} subscribed={subscribed} />}
    />
  );
}

const StyledTile = styled(Icon)`
  overflow: hidden;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme }) => theme.color.accentText};
`;

const StyledPicture = styled.img`
  width: 100%;
  height: 100%;
  object-fit: cover;
`;
