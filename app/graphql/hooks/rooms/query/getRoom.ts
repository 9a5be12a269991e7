/*
 * Defines the query that loads one room. The fragment's document must be included in the text, or
 * the spread would name an unknown fragment.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetRoomQuery, GetRoomQueryVariables } from '__generated__/operations';
import { ROOM_DETAILS_FIELDS } from 'app/graphql/hooks/rooms/fragments/roomDetailsFragment';

export const GET_ROOM: TypedDocumentNode<GetRoomQuery, GetRoomQueryVariables> = gql`
  ${ROOM_DETAILS_FIELDS}
  query GetRoom($roomId: Int!) {
    getRoom(roomId: $roomId) {
      ...roomDetailsFields
    }
  }
`;
