import { toInteger } from 'app/_helpers/toInteger';
import { RoomSubscribeButton } from 'app/_views/RoomViews/RoomHeader/RoomSubscribeButton';
import { RoomSettingsButton } from 'app/_views/RoomViews/RoomSettings/RoomSettingsButton';
import { useIsRoomAdmin, useRoom } from 'app/graphql/hooks/rooms';
import { JoinRoomButton } from './JoinRoomButton';

interface RoomListTopRightButtonsProps {
  roomId: string;
  subscribed: boolean;
  /** Where there is little room. */
  noText?: boolean;
}

/** What the member can do with the room at any time. */
export function RoomListTopRightButtons({ roomId, subscribed, noText }: RoomListTopRightButtonsProps) {
  const isRoomAdmin = useIsRoomAdmin({ roomId });
  const { data: room } = useRoom({ roomId: toInteger(roomId) });
  if (room.isMember === undefined) return null;
  return (
    <>
      {isRoomAdmin && room.type !== 'chat' && <RoomSettingsButton roomId={roomId} />}
      {room.isMember ? (
        <RoomSubscribeButton roomId={toInteger(roomId)} subscribed={subscribed} noText={noText} />
      ) : (
        <JoinRoomButton roomId={roomId} />
      )}
    </>
  );
}
