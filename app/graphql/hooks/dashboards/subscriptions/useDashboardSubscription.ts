/*
 * Listens for events of one room and turns them into a flag that its dashboards need refetching.
 * The events carry no dashboard data to show; useUpdateRefetchState derives the flag from them.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type {
  DashboardSubscriptionSubscription,
  DashboardSubscriptionSubscriptionVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useUpdateRefetchState } from 'app/graphql/hooks/posts/subscriptions/useUpdateRefetchState';

export const DASHBOARD_SUBSCRIPTION: TypedDocumentNode<
  DashboardSubscriptionSubscription,
  DashboardSubscriptionSubscriptionVariables
> = gql`
  subscription DashboardSubscription($roomId: Int!) {
    dashboardSubscription(roomId: $roomId)
  }
`;

interface Options {
  roomId: number | string;
  skip?: boolean;
}

/** Whether a room's dashboards are stale. */
export function useDashboardSubscription({ roomId, skip = false }: Options) {
  // Events are signals rather than data to keep, so they stay out of Apollo's cache.
  const { data, loading, error } = useSubscription(DASHBOARD_SUBSCRIPTION, {
    variables: { roomId: toInteger(roomId) },
    fetchPolicy: 'no-cache',
    skip,
  });
  // The key has to match the subscription's field name in data.
  const { shouldRefetch } = useUpdateRefetchState({ data, key: 'dashboardSubscription' });
  return { dashboardHasNewPost: shouldRefetch, loading, error };
}
