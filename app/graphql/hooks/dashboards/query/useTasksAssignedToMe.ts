/*
 * Binds useTaskPages to one query, which supplies the paging, the loading flag and the empty list.
 * The first page must be requested by calling getTasksAssignedToMe.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetTasksAssignedToMeQuery, GetTasksAssignedToMeQueryVariables } from '__generated__/operations';
import { TASK_LIST, useTaskPages } from './useTaskPages';

export const GET_TASKS_ASSIGNED_TO_ME: TypedDocumentNode<
  GetTasksAssignedToMeQuery,
  GetTasksAssignedToMeQueryVariables
> = gql`
  query GetTasksAssignedToMe($input: NewTaskDashboardInput!) {
    getTasksAssignedToMe(input: $input) {
      ${TASK_LIST}
    }
  }
`;

/** Tasks assigned to the signed-in member. */
export function useTasksAssignedToMe(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  // Only getTasks is pulled out for renaming, so fetchMoreTasks passes through unchanged.
  const { getTasks, ...pages } = useTaskPages(GET_TASKS_ASSIGNED_TO_ME, fetchPolicy);
  return { ...pages, getTasksAssignedToMe: getTasks };
}
