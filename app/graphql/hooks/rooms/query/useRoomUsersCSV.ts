/*
 * Asks the server for an export of a room's members when the returned function is called, not on
 * render.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetRoomUsersCsvQuery, GetRoomUsersCsvQueryVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';

export const GET_ROOM_USERS_CSV: TypedDocumentNode<GetRoomUsersCsvQuery, GetRoomUsersCsvQueryVariables> = gql`
  query GetRoomUsersCSV($roomId: Int!) {
    getRoomUsersCSV(roomId: $roomId)
  }
`;

/**
 * One shared array, so that `data` keeps its identity between renders while there is no URL.
 */
const NO_URL: never[] = [];

/** Exports the room's member list. Returns the URL of the file, which expires after a few minutes. */
export function useRoomUsersCSV() {
  // A cached URL might have expired, so a repeated call for the same room goes to the server
  // again.
  const [query, { loading, error, data }] = useLazyQuery(GET_ROOM_USERS_CSV, { fetchPolicy: 'network-only' });
  const getRoomUsersCSV = useCallback(
    ({ roomId }: { roomId: number | string }) => query({ variables: { roomId: toInteger(roomId) } }),
    [query],
  );
  return { getRoomUsersCSV, loading, error, data: data?.getRoomUsersCSV ?? NO_URL };
}
