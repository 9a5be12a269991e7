import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetTasksCreatedByMeQuery, GetTasksCreatedByMeQueryVariables } from '__generated__/operations';
import { TASK_LIST } from 'app/graphql/hooks/dashboards/fragments/taskList';
import { useTaskPages } from './useTaskPages';

export const GET_TASKS_CREATED_BY_ME: TypedDocumentNode<
  GetTasksCreatedByMeQuery,
  GetTasksCreatedByMeQueryVariables
> = gql`
  ${TASK_LIST}
  query GetTasksCreatedByMe($input: NewTaskDashboardInput!) {
    getTasksCreatedByMe(input: $input) {
      ...taskList
    }
  }
`;

/** The tasks that the member has given to others. */
export function useTasksCreatedByMe(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { getTasks, ...pages } = useTaskPages(GET_TASKS_CREATED_BY_ME, fetchPolicy);
  return { ...pages, getTasksCreatedByMe: getTasks };
}
