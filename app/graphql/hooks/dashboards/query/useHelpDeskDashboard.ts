/*
 * Loads the ticket figures of a help desk room on request. The caller passes the number of days to
 * `getHelpDeskDashboard` and reads the outcome from the hook's state on a later render. The
 * response is a single value that is cast to `HelpDeskDashboardData`, so its shape is assumed and
 * not verified.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetHelpDeskDashboardQuery, GetHelpDeskDashboardQueryVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';

export const GET_HELP_DESK_DASHBOARD: TypedDocumentNode<
  GetHelpDeskDashboardQuery,
  GetHelpDeskDashboardQueryVariables
> = gql`
  query GetHelpDeskDashboard($input: HelpDeskDashboardInput!) {
    getHelpDeskDashboard(input: $input)
  }
`;

/**
 * One row of a breakdown. Its `count` can be compared with the search behind `href` once the same
 * number of days is added to that search.
 */
export interface TicketCount {
  id: string;
  /** Percent-encoded. */
  name?: string;
  label?: string;
  count: number;
  /** The search for these tickets, including a query string. */
  href?: string;
}

export interface HelpDeskDashboardData {
  /** The two averages are in seconds. */
  summary?: {
    id: 'averageCloseTime' | 'averageFirstResponse' | 'closedTickets' | 'openTickets';
    count: number;
  }[];
  status?: TicketCount[];
  urgency?: TicketCount[];
  category?: TicketCount[];
  assignees?: Partial<Record<'assigned' | 'closed' | 'open', TicketCount[]>>;
}

interface Options {
  roomId: number | string;
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** The figures of a help desk for a number of days, or for all time if it is 0. */
export function useHelpDeskDashboard({ roomId, fetchPolicy = 'cache-first' }: Options) {
  const [query, { loading, error, data, refetch }] = useLazyQuery(GET_HELP_DESK_DASHBOARD, { fetchPolicy });
  const getHelpDeskDashboard = useCallback(
    (daysBack: number) => {
      // Failures are caught because this getter returns nothing that a caller could await. They
      // are left to the hook's `error`.
      query({ variables: { input: { roomId: toInteger(roomId), daysBack } } }).catch(() => undefined);
    },
    [query, roomId],
  );
  // `refetch` takes the room and days of the last request, so it suits updating the figures after
  // a ticket has changed.
  return {
    loading,
    error,
    data: data?.getHelpDeskDashboard as HelpDeskDashboardData | undefined,
    isKnown: data !== undefined,
    getHelpDeskDashboard,
    refetch,
  };
}
