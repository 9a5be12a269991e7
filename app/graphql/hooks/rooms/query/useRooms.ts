/*
 * Reads the signed-in member's rooms, with or without chats, and returns an array even before the
 * first response or after an error.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetRoomsQuery, GetRoomsQueryVariables } from '__generated__/operations';

export enum RoomsVisibility {
  all = 'all',
  /** Without chats. */
  publicPrivate = 'publicPrivate',
}

export const GET_ROOMS: TypedDocumentNode<GetRoomsQuery, GetRoomsQueryVariables> = gql`
  query GetRooms($visibility: String) {
    getRooms(visibility: $visibility) {
      name
      id
      containsEvents
      showPostsInHomefeed
      homefeedRemovalLocked
      iconUrl
    }
  }
`;

/**
 * Shared by the renders that have no data, so that effects and memos which depend on the list
 * don't run again.
 */
const NO_ROOMS: GetRoomsQuery['getRooms'] = [];

/** The member's rooms. */
export function useRooms(visibility = RoomsVisibility.all) {
  const { loading, error, data, previousData } = useQuery(GET_ROOMS, { variables: { visibility } });
  // Keeps the previous list while another one loads.
  return { loading, error, data: (data ?? previousData)?.getRooms ?? NO_ROOMS };
}
