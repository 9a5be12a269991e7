/*
 * Fetches the choices for filtering and sorting one room's tasks. The query field has no selection
 * set, so GraphQL delivers the answer as one opaque value, and the interfaces here describe its
 * shape only through a cast that nothing checks at run time.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetTaskDashboardInfoQuery, GetTaskDashboardInfoQueryVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';

export const GET_TASK_DASHBOARD_INFO: TypedDocumentNode<
  GetTaskDashboardInfoQuery,
  GetTaskDashboardInfoQueryVariables
> = gql`
  query GetTaskDashboardInfo($roomId: Int!) {
    getTaskDashboardInfo(roomId: $roomId)
  }
`;

interface Choice {
  value: string;
  label: string;
}

interface TaskDashboardInfo {
  statusOptions: Choice[];
  priorityOptions: Choice[];
  folderOptions: Choice[];
  sortOptions: Choice[];
}

interface Options {
  roomId: number | string;
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** The filter options of a room's task page. */
export function useTaskDashboardInfo({ roomId, fetchPolicy = 'cache-first' }: Options) {
  const { loading, error, data, refetch } = useQuery(GET_TASK_DASHBOARD_INFO, {
    variables: { roomId: toInteger(roomId) },
    fetchPolicy,
  });
  // A null answer gives undefined data with isKnown true, which separates "nothing to offer" from
  // "not answered yet", where both are unset.
  return {
    loading,
    error,
    data: (data?.getTaskDashboardInfo ?? undefined) as TaskDashboardInfo | undefined,
    isKnown: data !== undefined,
    retry: refetch,
  };
}
