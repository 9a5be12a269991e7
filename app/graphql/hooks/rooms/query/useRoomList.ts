/*
 * Loads a user's rooms in pages of 30. The hook builds the input for the first page and passes on
 * what the paged query returns, with the list taken out of its wrapper.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetRoomListQuery, GetRoomListQueryVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { usePagedQuery } from 'app/graphql/client/usePagedQuery';

const ROOM_LIST_PAGE_SIZE = 30;

export enum RoomListType {
  completedCourses = 'completedCourses',
}

export const GET_ROOM_LIST: TypedDocumentNode<GetRoomListQuery, GetRoomListQueryVariables> = gql`
  query GetRoomList($input: GetListInput!) {
    getRoomList(input: $input) {
      roomList {
        name
        id
        iconUrl
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`;

interface Options {
  userId: number | string;
  /** Empty for the rooms that the member is in. */
  type: RoomListType | '';
}

/** The rooms of a member's profile, page by page. */
export function useRoomList({ userId, type }: Options, fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  // A string id and a number id become the same variables, so both kinds of caller share one
  // query.
  const firstPage = { id: toInteger(userId), type, pageSize: ROOM_LIST_PAGE_SIZE };
  const { list, ...state } = usePagedQuery(GET_ROOM_LIST, { input: firstPage }, fetchPolicy);
  // Undefined until there is a page, so callers can tell that from an empty list.
  return { ...state, roomList: list?.roomList };
}
