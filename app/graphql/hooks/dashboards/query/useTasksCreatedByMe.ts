import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetTasksCreatedByMeQuery, GetTasksCreatedByMeQueryVariables } from '__generated__/operations';
import { useLazyPagedQuery } from 'app/graphql/client/useLazyPagedQuery';
import { TASK_FIELDS } from 'app/graphql/hooks/dashboards/fragments/taskFields';
import { useCallback } from 'react';

export const GET_TASKS_CREATED_BY_ME: TypedDocumentNode<
  GetTasksCreatedByMeQuery,
  GetTasksCreatedByMeQueryVariables
> = gql`
  ${TASK_FIELDS}
  query GetTasksCreatedByMe($input: NewTaskDashboardInput!) {
    getTasksCreatedByMe(input: $input) {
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

const NO_TASKS: GetTasksCreatedByMeQuery['getTasksCreatedByMe']['posts'] = [];

/** The tasks that the member has given to others. */
export function useTasksCreatedByMe(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { held, loading, getFirstPage, getNextPage, ...pages } = useLazyPagedQuery(
    GET_TASKS_CREATED_BY_ME,
    fetchPolicy,
  );
  const getTasksCreatedByMe = useCallback(
    (filterString: string) => getFirstPage({ filterString }),
    [getFirstPage],
  );
  const fetchMoreTasks = useCallback((filterString: string) => getNextPage({ filterString }), [getNextPage]);
  return {
    ...pages,
    loading: loading && !pages.loadingFetchMore,
    data: held?.posts ?? NO_TASKS,
    getTasksCreatedByMe,
    fetchMoreTasks,
  };
}
