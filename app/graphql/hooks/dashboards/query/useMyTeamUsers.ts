/*
 * Loads the signed-in member's team page by page. `getMyTeamUsers` starts a list for a filter and
 * `fetchMoreUsers` continues it; both pass their input to `useLazyPagedQuery`, whose remaining
 * state is handed on to the caller.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetMyTeamUsersQuery, GetMyTeamUsersQueryVariables } from '__generated__/operations';
import { useLazyPagedQuery } from 'app/graphql/client/useLazyPagedQuery';
import { useCallback } from 'react';

export const GET_MY_TEAM_USERS: TypedDocumentNode<GetMyTeamUsersQuery, GetMyTeamUsersQueryVariables> = gql`
  query GetMyTeamUsers($input: NewTaskDashboardInput!) {
    getMyTeamUsers(input: $input) {
      users {
        id
        displayName
        avatarSrc
        typeSpecificProps
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`;

/** A member who reports to the signed-in one. */
export interface TeamUser {
  id: number;
  displayName: string;
  avatarSrc?: string | null;
  /**
   * Open tasks are found by subtraction: a `total` of 7 with 3 `completed` leaves 4.
   */
  typeSpecificProps: { listItemType: 'user'; task: { total: number; completed: number } };
}

/**
 * Kept outside the hook so that an empty team is the same array on each render.
 */
const NOBODY: TeamUser[] = [];

/** The member's team, with task counts. */
export function useMyTeamUsers(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { list, getFirstPage, getNextPage, ...pages } = useLazyPagedQuery(GET_MY_TEAM_USERS, fetchPolicy);
  const getMyTeamUsers = useCallback(
    (filterString: string) => getFirstPage({ input: { filterString } }),
    [getFirstPage],
  );
  // The input holds just the filter, since the position in the list is left to `getNextPage`. Pass
  // the filter that started the list, or the pages won't belong together.
  const fetchMoreUsers = useCallback(
    (filterString: string) => getNextPage({ input: { filterString } }),
    [getNextPage],
  );
  return {
    ...pages,
    data: (list?.users as TeamUser[] | undefined) ?? NOBODY,
    getMyTeamUsers,
    fetchMoreUsers,
  };
}
