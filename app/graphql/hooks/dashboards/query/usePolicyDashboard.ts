/*
 * Loads which members of a room have accepted its policies, page by page. `getPolicyDashboard`
 * starts a list for a search and completeness filter, and `fetchMore` continues it with the same
 * filter. The paged query supplies the list and loading state, to which the hook adds complete
 * progress figures and a message for display.
 */
import {
  CombinedGraphQLErrors,
  gql,
  type TypedDocumentNode,
  type WatchQueryFetchPolicy,
} from '@apollo/client';
import type { GetPolicyDashboardQuery, GetPolicyDashboardQueryVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useLazyPagedQuery } from 'app/graphql/client/useLazyPagedQuery';
import type { Person } from 'app/graphql/hooks/dashboards/records';
import { useCallback, useMemo } from 'react';

export enum PolicyDashboardCompleteness {
  all = 'all',
  /** Only members who haven't accepted all policies. */
  incomplete = 'incomplete',
}

export const GET_POLICY_DASHBOARD: TypedDocumentNode<
  GetPolicyDashboardQuery,
  GetPolicyDashboardQueryVariables
> = gql`
  query GetPolicyDashboard($input: PolicyDashboardInput!) {
    getPolicyDashboard(input: $input) {
      users {
        id
        displayName
        avatarSrc
        typeSpecificProps
      }
      progress
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`;

interface PolicyDashboard {
  users: (Person & { typeSpecificProps?: { policyCount: number; accepted: number } | null })[];
  progress: { totalCompleted: number; policyCount: number; userCount: number };
  cursor: { page: number; lastId: number; hasMore: boolean };
}

/**
 * Before the first response `data` is this shared object, so its `users` and `progress` are
 * undefined.
 */
const NOTHING: Partial<PolicyDashboard> = {};
const NO_PROGRESS: PolicyDashboard['progress'] = { totalCompleted: 0, policyCount: 0, userCount: 0 };

interface Options {
  roomId: number | string;
  fetchPolicy?: WatchQueryFetchPolicy;
}

interface Filter {
  searchValue: string;
  completeness: PolicyDashboardCompleteness;
}

/** Which members of a room have accepted its policies. */
export function usePolicyDashboard({ roomId, fetchPolicy = 'cache-first' }: Options) {
  const { list, error, getFirstPage, getNextPage, ...pages } = useLazyPagedQuery(
    GET_POLICY_DASHBOARD,
    fetchPolicy,
  );
  const getPolicyDashboard = useCallback(
    ({ searchValue, completeness }: Filter) =>
      getFirstPage({ input: { roomId: toInteger(roomId), searchValue, completeness } }),
    [getFirstPage, roomId],
  );
  // Needs a first page to continue from, so call `getPolicyDashboard` before it.
  const fetchMore = useCallback(
    ({ searchValue, completeness }: Filter) =>
      getNextPage({ input: { roomId: toInteger(roomId), searchValue, completeness } }),
    [getNextPage, roomId],
  );
  // Fills gaps in the progress with zeros: null gives all zeros, and a response with just a
  // `userCount` of 12 gives 0, 0 and 12. The memo keeps `data` the same object until the list
  // changes, which building it on each render would not.
  const data = useMemo(
    () =>
      list
        ? ({
            ...list,
            progress: { ...NO_PROGRESS, ...(list.progress as object | null) },
          } as PolicyDashboard)
        : NOTHING,
    [list],
  );
  // The message is that of the first GraphQL error. Other failures, such as a lost connection,
  // leave it empty, so check `error` to find out whether a request failed.
  return {
    ...pages,
    error,
    errorMessage: CombinedGraphQLErrors.is(error) ? (error.errors[0]?.message ?? '') : '',
    data,
    getPolicyDashboard,
    fetchMore,
  };
}
