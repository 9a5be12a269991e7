/*
 * Defines the query for the count of one room and action, with which the provider follows up an
 * event.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetCountForRoomQuery, GetCountForRoomQueryVariables } from '__generated__/operations';

export const GET_COUNT_FOR_ROOM: TypedDocumentNode<GetCountForRoomQuery, GetCountForRoomQueryVariables> = gql`
  query GetCountForRoom($action: String!, $roomId: Int!) {
    getCountForRoom(action: $action, roomId: $roomId)
  }
`;
