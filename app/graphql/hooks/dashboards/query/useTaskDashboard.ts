/*
 * Loads a task list whose type is chosen by the caller, page by page. One query serves all types,
 * with the type, room and member sent along in its input. `getTaskDashboard` starts the list
 * without returning a promise, whereas `fetchMoreTasks` returns one.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { TaskDashboardType } from '__generated__/globalTypes';
import type { GetTaskDashboardQuery, GetTaskDashboardQueryVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useLazyPagedQuery } from 'app/graphql/client/useLazyPagedQuery';
import { useCallback } from 'react';

interface TaskDashboard {
  taskDashboard: { posts: { id: number }[] };
  cursor: { page: number; lastId: number; hasMore: boolean };
}

/**
 * Keeps the name of the generated query field but replaces the type of its value, so that the
 * posts and cursor can be read without a cast.
 */
export const GET_TASK_DASHBOARD: TypedDocumentNode<
  Record<keyof GetTaskDashboardQuery, TaskDashboard>,
  GetTaskDashboardQueryVariables
> = gql`
  query GetTaskDashboard($input: TaskDashboardInput!) {
    getTaskDashboard(input: $input)
  }
`;

/**
 * The room and member matter to some types only; whichever is left out is sent as 0.
 */
interface Options {
  type: TaskDashboardType;
  roomId?: number | string;
  userId?: number;
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** A task list of any type. */
export function useTaskDashboard({
  type,
  roomId = '0',
  userId = 0,
  fetchPolicy = 'cache-and-network',
}: Options) {
  const { list, getFirstPage, getNextPage, ...pages } = useLazyPagedQuery(GET_TASK_DASHBOARD, fetchPolicy);
  const getTaskDashboard = useCallback(
    (filterString: string) => {
      // Rejections stop here, as the caller has no promise on which to catch them.
      getFirstPage({ input: { type, roomId: toInteger(roomId), userId, filterString } }).catch(
        () => undefined,
      );
    },
    [getFirstPage, roomId, type, userId],
  );
  const fetchMoreTasks = useCallback(
    (filterString: string) =>
      getNextPage({ input: { type, roomId: toInteger(roomId), userId, filterString } }),
    [getNextPage, roomId, type, userId],
  );
  // Unlike a list that defaults to an empty array, `data` is undefined until the first response.
  return { ...pages, data: list?.taskDashboard, getTaskDashboard, fetchMoreTasks };
}
