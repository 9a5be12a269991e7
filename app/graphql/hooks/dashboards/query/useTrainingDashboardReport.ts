/*
 * Asks the server for a training report by running a query for its effect, so the result is never
 * exposed. Callers await getReport and follow loading and error.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetTrainingDashboardReportQuery,
  GetTrainingDashboardReportQueryVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';

export const GET_TRAINING_DASHBOARD_REPORT: TypedDocumentNode<
  GetTrainingDashboardReportQuery,
  GetTrainingDashboardReportQueryVariables
> = gql`
  query GetTrainingDashboardReport($input: TrainingDashboardReportInput!) {
    getTrainingDashboardReport(input: $input)
  }
`;

/** Emails the training report of one course, or of all courses without a room. */
export function useTrainingDashboardReport({ roomId = '0' }: { roomId?: number | string }) {
  // A cached answer would end the call without contacting the server, so repeating a request for
  // the same address has to bypass the cache.
  const [query, { loading, error }] = useLazyQuery(GET_TRAINING_DASHBOARD_REPORT, {
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const getReport = useCallback(
    async ({ email }: { email: string }) => {
      // A rejected query skips the return, so true means that the request went through.
      await query({ variables: { input: { roomId: toInteger(roomId), email } } });
      return true;
    },
    [query, roomId],
  );
  return { loading, error, getReport };
}
