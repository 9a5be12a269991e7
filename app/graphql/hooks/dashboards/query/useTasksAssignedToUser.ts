/*
 * Pages through the tasks of a chosen member. It uses useLazyPagedQuery directly, since
 * useTaskPages builds its input from a filter string alone and has no place for a user id.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type {
  GetTasksAssignedToUserQuery,
  GetTasksAssignedToUserQueryVariables,
} from '__generated__/operations';
import { useLazyPagedQuery } from 'app/graphql/client/useLazyPagedQuery';
import { useCallback } from 'react';
import { TASK_LIST } from './useTaskPages';

export const GET_TASKS_ASSIGNED_TO_USER: TypedDocumentNode<
  GetTasksAssignedToUserQuery,
  GetTasksAssignedToUserQueryVariables
> = gql`
  query GetTasksAssignedToUser($input: NewTaskDashboardInput!) {
    getTasksAssignedToUser(input: $input) {
      ${TASK_LIST}
    }
  }
`;

/**
 * A constant outside the hook, so that data doesn't become a new array on each render without a
 * list.
 */
const NO_TASKS: GetTasksAssignedToUserQuery['getTasksAssignedToUser']['posts'] = [];

interface Filter {
  userId: number;
  filterString: string;
}

/** Tasks assigned to a member of the team. */
export function useTasksAssignedToUser(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { list, getFirstPage, getNextPage, ...pages } = useLazyPagedQuery(
    GET_TASKS_ASSIGNED_TO_USER,
    fetchPolicy,
  );
  // The user id comes with the call instead of the hook's options, so one callback serves
  // different members and keeps its identity.
  const getTasksAssignedToUser = useCallback(
    ({ userId, filterString }: Filter) => getFirstPage({ input: { userId, filterString } }),
    [getFirstPage],
  );
  const fetchMoreTasks = useCallback(
    ({ userId, filterString }: Filter) => getNextPage({ input: { userId, filterString } }),
    [getNextPage],
  );
  return { ...pages, data: list?.posts ?? NO_TASKS, getTasksAssignedToUser, fetchMoreTasks };
}
