import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { AnalyticsReportType } from '__generated__/globalTypes';
import type { GetAppAnalyticsQuery, GetAppAnalyticsQueryVariables } from '__generated__/operations';
import { useEffect } from 'react';

const POLL_INTERVAL = 5000;

export const GET_APP_ANALYTICS: TypedDocumentNode<GetAppAnalyticsQuery, GetAppAnalyticsQueryVariables> = gql`
  query GetAppAnalytics($input: AnalyticsInput!) {
    getAppAnalytics(input: $input) {
      status
      activeUsersCount
      loggedInUsersCount
      contentCreatorsCount
      activePosts {
        post {
          id
          room {
            id
          }
          content {
            id
            title
          }
        }
        views
        commentCount
      }
      activeRooms {
        room {
          id
          iconUrl
          name
        }
        views
        uniqueViews
        postCount
      }
      dailyActivity {
        activeUsers
        loggedInUsers
        contentCreators
      }
    }
  }
`;

export type AppAnalytics = Partial<GetAppAnalyticsQuery['getAppAnalytics']>;

const NOTHING: AppAnalytics = {};

/** How much the app is used. The server may need a while to create the report, so this polls until it is ready. */
export function useAppAnalytics({ reportType }: { reportType: AnalyticsReportType }) {
  const { loading, error, data, refetch, startPolling, stopPolling } = useQuery(GET_APP_ANALYTICS, {
    variables: { input: { type: reportType } },
    // Shows a cached report of an earlier visit at once and refetches it. A report fetched during this visit isn't
    // refetched.
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: () => 'cache-first',
  });
  const isRunning = data?.getAppAnalytics?.status === 'running';
  useEffect(() => {
    if (!isRunning) return;
    startPolling(POLL_INTERVAL);
    return stopPolling;
  }, [isRunning, startPolling, stopPolling]);
  return { loading: loading && !data, error, data: data?.getAppAnalytics ?? NOTHING, refetch };
}
