import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { routes } from 'app/_helpers/router/routes';
import { useLazyRoom } from 'app/graphql/hooks/rooms';
import type { RoomDetails } from 'app/graphql/hooks/rooms/RoomDetails';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useEffect, useRef } from 'react';
import { matchPath, useLocation } from 'react-router';

const ROOM_SETTINGS_ALLOWED_TO_POST = ['posting', 'posting_commenting', 'wiki'];

/**
 * Proposes the room of the page behind the composer, if the member may post there. Returns a function that ends the
 * proposals, for when the member has chosen a room.
 */
export function usePageRoom(propose: (room: RoomDetails) => void) {
  const { state, saved, preFilledPost } = usePostContextState();
  const { data: user } = useUser();
  const { getRoom } = useLazyRoom();
  const { pathname } = useLocation();
  const roomId = Number(matchPath({ path: routes.room, end: false }, pathname)?.params.roomId);
  const userId = user?.id;
  const isFree = !state.roomId && !saved && !preFilledPost;
  const latest = useLatest(propose);
  const isDone = useRef(false);

  useEffect(() => {
    if (isDone.current || !isFree || !roomId || !userId) return;
    let isCurrent = true;
    const check = async () => {
      const { getRoom: room } = await getRoom({ roomId });
      if (!isCurrent || isDone.current || !room || !mayPost(room, userId)) return;
      isDone.current = true;
      latest.current(room);
    };
    // Ignores errors: without the room, there is nothing to propose.
    check().catch(() => undefined);
    return () => {
      isCurrent = false;
    };
  }, [isFree, roomId, userId, getRoom, latest]);

  return () => {
    isDone.current = true;
  };
}

function mayPost({ type, admins, typeSpecificProps }: RoomDetails, userId: number) {
  if (type === 'chat') return false;
  const settings = typeSpecificProps?.settings ?? [];
  return (
    admins.some(({ id }) => id === userId) ||
    settings.some(({ key }) => ROOM_SETTINGS_ALLOWED_TO_POST.includes(key))
  );
}
