/*
 * Binds useTaskPages to the query for created tasks. The response has the same selection as the
 * other task lists, so paging and the empty fallback are shared.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetTasksCreatedByMeQuery, GetTasksCreatedByMeQueryVariables } from '__generated__/operations';
import { TASK_LIST, useTaskPages } from './useTaskPages';

export const GET_TASKS_CREATED_BY_ME: TypedDocumentNode<
  GetTasksCreatedByMeQuery,
  GetTasksCreatedByMeQueryVariables
> = gql`
  query GetTasksCreatedByMe($input: NewTaskDashboardInput!) {
    getTasksCreatedByMe(input: $input) {
      ${TASK_LIST}
    }
  }
`;

/** Tasks that the signed-in member has assigned to others. */
export function useTasksCreatedByMe(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  // The rest of pages, including fetchMoreTasks, keeps its name; only the first-page function is
  // renamed.
  const { getTasks, ...pages } = useTaskPages(GET_TASKS_CREATED_BY_ME, fetchPolicy);
  return { ...pages, getTasksCreatedByMe: getTasks };
}
