import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { RoomDetails } from 'app/graphql/hooks/rooms/RoomDetails';
import { GET_ROOM } from './getRoom';

const NO_ROOM: Partial<RoomDetails> = {};

interface Options {
  roomId: number;
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** One room; an empty record until it is here, and for a room that the member may not see. */
export function useRoom({ roomId, fetchPolicy = 'cache-first' }: Options) {
  const { loading, error, data } = useQuery(GET_ROOM, { variables: { roomId }, fetchPolicy });
  return { loading, error, data: (data?.getRoom as RoomDetails | undefined | null) ?? NO_ROOM };
}
