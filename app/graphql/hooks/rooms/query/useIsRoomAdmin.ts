import { AdminLevel } from '__generated__/globalTypes';
import { toInteger } from 'app/_helpers/toInteger';
import { useUser } from 'app/graphql/hooks/user/query/useUser';

/** Whether the member may manage the room, as its administrator or as one of the app. */
export function useIsRoomAdmin({ roomId }: { roomId: number | string }) {
  const { loading, error, data: user } = useUser();
  if (loading || error || !user) return false;
  return (
    user.adminLevel === AdminLevel.super ||
    user.adminLevel === AdminLevel.app ||
    Boolean(user.roomsIdsAdminOf?.includes(toInteger(roomId)))
  );
}
