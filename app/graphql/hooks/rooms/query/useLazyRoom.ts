/*
 * Offers the room query as a function for use in event handlers, next to the state of its latest
 * run.
 */
import { toInteger } from 'app/_helpers/toInteger';
import type { RoomDetails } from 'app/graphql/hooks/rooms/RoomDetails';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';
import { GET_ROOM } from './getRoom';

/** Fetches a room on demand. */
export function useLazyRoom() {
  const [queryRoom, { loading, error, data }] = useLazyQuery(GET_ROOM);
  const getRoom = useCallback(
    async ({ roomId }: { roomId: number | string }) => {
      const response = await queryRoom({ variables: { roomId: toInteger(roomId) } });
      // The cast treats the resolved value as the data itself, with getRoom at its top. Callers
      // must handle null there.
      return response as { getRoom: RoomDetails | null };
    },
    [queryRoom],
  );
  return { getRoom, loading, error, data: data?.getRoom as RoomDetails | undefined | null };
}
