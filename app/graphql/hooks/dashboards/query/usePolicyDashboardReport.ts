/*
 * Asks the server to email a report on a room's policies, using the same filter as the dashboard
 * plus an address. Although it is a query, it has an effect on each request, so it must not be
 * answered from the cache.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetPolicyDashboardReportQuery,
  GetPolicyDashboardReportQueryVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';
import type { PolicyDashboardCompleteness } from './usePolicyDashboard';

export const GET_POLICY_DASHBOARD_REPORT: TypedDocumentNode<
  GetPolicyDashboardReportQuery,
  GetPolicyDashboardReportQueryVariables
> = gql`
  query GetPolicyDashboardReport($input: PolicyDashboardInput!) {
    getPolicyDashboardReport(input: $input)
  }
`;

interface Report {
  searchValue: string;
  completeness: PolicyDashboardCompleteness;
  email: string;
}

/** Emails the current view of a room's policy dashboard. */
export function usePolicyDashboardReport({ roomId }: { roomId: number | string }) {
  // With a cache-first policy, a second request for the same report would resolve without sending
  // an email.
  const [query, { loading, error }] = useLazyQuery(GET_POLICY_DASHBOARD_REPORT, {
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  // Resolves to true once the server has answered, and rejects if it refuses, for example when the
  // address is empty. Callers therefore have to handle the rejection themselves.
  const getReport = useCallback(
    async ({ searchValue, completeness, email }: Report) => {
      await query({ variables: { input: { roomId: toInteger(roomId), searchValue, completeness, email } } });
      return true;
    },
    [query, roomId],
  );
  return { loading, error, getReport };
}
