/*
 * Loads the activity figures of one room for a month that the caller chooses. Nothing is requested
 * until `getAnalyticsDashboard` is called; the result then arrives through the hook's `data`, not
 * through a return value. The server sends the figures as a single untyped value, which is cast to
 * `AnalyticsDashboardData` without being checked.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type {
  GetAnalyticsDashboardQuery,
  GetAnalyticsDashboardQueryVariables,
} from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import type { Person } from 'app/graphql/hooks/dashboards/records';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';

export const GET_ANALYTICS_DASHBOARD: TypedDocumentNode<
  GetAnalyticsDashboardQuery,
  GetAnalyticsDashboardQueryVariables
> = gql`
  query GetAnalyticsDashboard($input: AnalyticsDashboardInput!) {
    getAnalyticsDashboard(input: $input)
  }
`;

export type Visitor = Person & { views: number };

export interface ViewedContent {
  id: number;
  name: string;
  views: number;
  href: string;
}

interface Series {
  values: number[];
  categories: string[];
}

/** All visits, or each visitor once. */
type ByCounting<Value> = Partial<Record<'overall' | 'unique', Value>>;

/**
 * Every part is optional, so readers must allow for a figure that is absent.
 */
export interface AnalyticsDashboardData {
  postsCount?: number;
  commentsCount?: number;
  attachmentsCount?: number;
  pageViews?: ByCounting<Series>;
  viewsByBrowser?: ByCounting<{ name: string; y: number }[]>;
  userPageViews?: Partial<Record<'low' | 'middle' | 'top', { users: Visitor[]; range: number | string }>>;
  userEngagementMethod?: Partial<Record<'appEmail' | 'email' | 'notEngaged', Visitor[]>>;
  mostViewedPosts?: ViewedContent[];
  mostViewedAttachments?: ViewedContent[];
  mapData?: { latitude: number; longitude: number; deviations: number }[];
}

interface Options {
  roomId: number | string;
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** A room's activity in one month, such as "2027-03". */
export function useAnalyticsDashboard({ roomId, fetchPolicy = 'cache-first' }: Options) {
  const [query, { loading, error, data, refetch }] = useLazyQuery(GET_ANALYTICS_DASHBOARD, { fetchPolicy });
  const getAnalyticsDashboard = useCallback(
    (date: string) => {
      // The caller gets no promise, so a rejection is caught here to keep it from going unhandled.
      // The hook's `error` is where a failure can be read.
      query({ variables: { input: { roomId: toInteger(roomId), date } } }).catch(() => undefined);
    },
    [query, roomId],
  );
  // `isKnown` tells an answer that is null from one that hasn't arrived, as it depends on the
  // response and not on the dashboard in it.
  return {
    loading,
    error,
    data: data?.getAnalyticsDashboard as AnalyticsDashboardData | undefined,
    isKnown: data !== undefined,
    getAnalyticsDashboard,
    refetch,
  };
}
