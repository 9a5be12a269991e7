import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type {
  DashboardSubscriptionSubscription,
  DashboardSubscriptionSubscriptionVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useReconnection } from 'app/graphql/client/reconnection';
import { useSignalFlag } from 'app/graphql/client/useSignalFlag';

export const DASHBOARD_SUBSCRIPTION: TypedDocumentNode<
  DashboardSubscriptionSubscription,
  DashboardSubscriptionSubscriptionVariables
> = gql`
  subscription DashboardSubscription($roomId: Int!) {
    dashboardSubscription(roomId: $roomId)
  }
`;

/** Tells when the figures of a room's dashboards are out of date. */
export function useDashboardSubscription({ roomId }: { roomId: number | string }) {
  const [dashboardHasNewPost, raise] = useSignalFlag();
  const { loading, error } = useSubscription(DASHBOARD_SUBSCRIPTION, {
    variables: { roomId: toInteger(roomId) },
    onData: ({ data: { data } }) => {
      if (data?.dashboardSubscription) raise();
    },
  });
  useReconnection(raise);
  return { dashboardHasNewPost, loading, error };
}
