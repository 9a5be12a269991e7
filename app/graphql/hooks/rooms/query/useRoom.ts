import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useSharedQuery } from 'app/graphql/client/useSharedQuery';
import type { RoomDetails } from 'app/graphql/hooks/rooms/RoomDetails';
import { GET_ROOM } from './getRoom';

const NO_ROOM: Partial<RoomDetails> = {};

interface Options {
  roomId: number;
  fetchPolicy?: WatchQueryFetchPolicy;
  /** Sends no request. */
  skip?: boolean;
}

/** A room. Empty until it has loaded, and for a room that the member can't see. */
export function useRoom({ roomId, fetchPolicy = 'cache-first', skip }: Options) {
  const { loading, error, data, refetch } = useSharedQuery(GET_ROOM, {
    variables: { roomId },
    fetchPolicy,
    skip,
  });
  return { loading, error, data: (data?.getRoom as RoomDetails | undefined | null) ?? NO_ROOM, refetch };
}
