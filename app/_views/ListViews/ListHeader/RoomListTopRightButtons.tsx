/*
 * Chooses a room's header buttons from the room query and the administrator check. Membership
 * decides between subscribing and joining, so a change of `isMember` in the query's data swaps one
 * button for the other. The settings button doesn't depend on membership and is left out for rooms
 * of type `chat`.
 */
import { toInteger } from 'app/_helpers/toInteger';
import { RoomSubscribeButton } from 'app/_views/RoomViews/RoomHeader/RoomSubscribeButton';
import { RoomSettingsButton } from 'app/_views/RoomViews/RoomSettings/RoomSettingsButton';
import { useIsRoomAdmin, useRoom } from 'app/graphql/hooks/rooms';
import { JoinRoomButton } from './JoinRoomButton';

interface RoomListTopRightButtonsProps {
  roomId: string;
  subscribed: boolean;
  /** Shows only icons where space is limited. */
  noText?: boolean;
}

/** The room's buttons: settings for administrators, and subscribe for members or join for others. */
export function RoomListTopRightButtons({ roomId, subscribed, noText }: RoomListTopRightButtonsProps) {
  const isRoomAdmin = useIsRoomAdmin({ roomId });
  const { data: room } = useRoom({ roomId: toInteger(roomId) });
  // Only `undefined` stops here; `false` goes on to the join button. Without this line, a member
  // would see the join button until `isMember` has a value.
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
