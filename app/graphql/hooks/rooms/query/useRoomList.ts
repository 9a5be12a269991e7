import { gql, NetworkStatus, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetRoomListQuery, GetRoomListQueryVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useCallback, useMemo } from 'react';

const ROOM_LIST_PAGE_SIZE = 30;

export enum RoomListType {
  completedCourses = 'completedCourses',
}

const GET_ROOM_LIST: TypedDocumentNode<GetRoomListQuery, GetRoomListQueryVariables> = gql`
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
  /** Left empty for the rooms that the member belongs to. */
  type: RoomListType | '';
}

/** The rooms of a member's profile, page by page. */
export function useRoomList({ userId, type }: Options, fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const input = useMemo(
    () => ({ id: toInteger(userId), type, pageSize: ROOM_LIST_PAGE_SIZE }),
    [userId, type],
  );
  const {
    loading,
    error,
    data,
    networkStatus,
    fetchMore: fetchPage,
  } = useQuery(GET_ROOM_LIST, { variables: { input }, fetchPolicy });
  const list = data?.getRoomList;

  const fetchMore = useCallback(async () => {
    if (!list) return;
    const { page, lastId } = list.cursor;
    await fetchPage({ variables: { input: { ...input, cursor: { page, lastId } } } });
  }, [fetchPage, input, list]);

  return {
    loading,
    error,
    roomList: list?.roomList,
    hasMore: list?.cursor.hasMore,
    loadingFetchMore: networkStatus === NetworkStatus.fetchMore,
    fetchMore,
  };
}
