import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetUserListQuery, GetUserListQueryVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { usePagedQuery } from 'app/graphql/client/usePagedQuery';

export const USER_LIST_PAGE_SIZE = 30;

export const GET_USER_LIST: TypedDocumentNode<GetUserListQuery, GetUserListQueryVariables> = gql`
  query GetUserList($input: GetListInput!) {
    getUserList(input: $input) {
      userList {
        id
        displayName
        avatarSrc
        email
        external
        isRoomAdmin
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`;

interface UserListOptions {
  /** The room. */
  id: number | string;
  filters?: { searchValue?: string };
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** The members of a room, page by page. */
export function useUserList({ id, filters, fetchPolicy = 'cache-first' }: UserListOptions) {
  const roomId = toInteger(id);
  const { list, loading, error, fetchMore, refetch, refresh, loadingFetchMore, hasMore } = usePagedQuery(
    GET_USER_LIST,
    { id: Number.isNaN(roomId) ? null : roomId, filters, pageSize: USER_LIST_PAGE_SIZE },
    fetchPolicy,
  );
  return {
    loading,
    error,
    userList: list?.userList,
    fetchMore,
    refetch,
    refresh,
    loadingFetchMore,
    hasMore,
  };
}
