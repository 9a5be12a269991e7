import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetTasksAssignedToMeQuery, GetTasksAssignedToMeQueryVariables } from '__generated__/operations';
import { useLazyPagedQuery } from 'app/graphql/client/useLazyPagedQuery';
import { TASK_FIELDS } from 'app/graphql/hooks/dashboards/fragments/taskFields';
import { useCallback } from 'react';

export const GET_TASKS_ASSIGNED_TO_ME: TypedDocumentNode<
  GetTasksAssignedToMeQuery,
  GetTasksAssignedToMeQueryVariables
> = gql`
  ${TASK_FIELDS}
  query GetTasksAssignedToMe($input: NewTaskDashboardInput!) {
    getTasksAssignedToMe(input: $input) {
      posts {
        ...taskFields
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`;

const NO_TASKS: GetTasksAssignedToMeQuery['getTasksAssignedToMe']['posts'] = [];

/** The tasks that the member has to do. */
export function useTasksAssignedToMe(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { held, loading, getFirstPage, getNextPage, ...pages } = useLazyPagedQuery(
    GET_TASKS_ASSIGNED_TO_ME,
    fetchPolicy,
  );
  const getTasksAssignedToMe = useCallback(
    (filterString: string) => getFirstPage({ filterString }),
    [getFirstPage],
  );
  const fetchMoreTasks = useCallback((filterString: string) => getNextPage({ filterString }), [getNextPage]);
  return {
    ...pages,
    loading: loading && !pages.loadingFetchMore,
    data: held?.posts ?? NO_TASKS,
    getTasksAssignedToMe,
    fetchMoreTasks,
  };
}
