/*
 * Shared base of the task hooks that need only a filter string. It wraps useLazyPagedQuery, so
 * nothing is listed until getTasks asks for the first page, and fetchMoreTasks then continues with
 * the same kind of input.
 */
import type { TypedDocumentNode, WatchQueryFetchPolicy } from '@apollo/client';
import type { GetTasksAssignedToMeQuery, NewTaskDashboardInput } from '__generated__/operations';
import { useLazyPagedQuery } from 'app/graphql/client/useLazyPagedQuery';
import { useCallback } from 'react';

/**
 * A plain string rather than a gql document, because it is a bare selection that gets spliced into
 * other queries.
 */
export const TASK_LIST = `
  posts {
    id
    content {
      id
      title
      form
    }
    folder {
      id
      name
    }
    room {
      id
      name
    }
    typeSpecificProps
  }
  cursor {
    page
    lastId
    hasMore
  }
`;

type TaskList = GetTasksAssignedToMeQuery['getTasksAssignedToMe'];

export type TaskPost = TaskList['posts'][number];

/**
 * One shared array keeps the identity of data stable between renders while there is no list.
 */
const NO_TASKS: TaskPost[] = [];

/** The member's task list with the filters of the URL. */
export function useTaskPages<Field extends string>(
  query: TypedDocumentNode<Record<Field, TaskList>, { input: NewTaskDashboardInput }>,
  fetchPolicy: WatchQueryFetchPolicy,
) {
  const { list, loading, getFirstPage, getNextPage, ...pages } = useLazyPagedQuery(query, fetchPolicy);
  const getTasks = useCallback(
    (filterString: string) => getFirstPage({ input: { filterString } }),
    [getFirstPage],
  );
  const fetchMoreTasks = useCallback(
    (filterString: string) => getNextPage({ input: { filterString } }),
    [getNextPage],
  );
  return {
    ...pages,
    loading: loading && !pages.loadingFetchMore,
    data: list?.posts ?? NO_TASKS,
    getTasks,
    fetchMoreTasks,
  };
}
