/*
 * Combines the member's role, a plugin's permission and the room's settings into one answer, which
 * is false until both the user and the saved post are there.
 */
import { AdminLevel } from '__generated__/globalTypes';
import { usePostContextState } from 'app/_components/Post';
import { useRoom } from 'app/graphql/hooks/rooms/query/useRoom';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useAdminOnlyEditPermission } from 'app/plugins/useAdminOnlyEditPermission';

/** Whether to show the controls that edit the current post. The server makes the final decision. */
export function useIsAllowedToEdit() {
  const { saved } = usePostContextState();
  const { data: user } = useUser();
  const { adminOnlyACL } = useAdminOnlyEditPermission();

  const roomId = saved?.room?.id;
  // With neither loaded, both ids are undefined and compare as equal. The check for user and saved
  // below keeps that from granting access.
  const isOwnOrManaged =
    saved?.user?.id === user?.id ||
    user?.adminLevel === AdminLevel.super ||
    user?.adminLevel === AdminLevel.app ||
    Boolean(roomId && user?.roomsIdsAdminOf?.includes(roomId));
  // The room only matters if nothing else grants access, so the query is skipped otherwise.
  const { data: room } = useRoom({ roomId: roomId ?? 0, skip: !roomId || isOwnOrManaged });

  if (!user || !saved) return false;
  // A defined plugin value overrides everything else, even authorship.
  if (adminOnlyACL !== undefined) return adminOnlyACL;
  return isOwnOrManaged || Boolean(room.typeSpecificProps?.settings?.some(({ key }) => key === 'wiki'));
}
