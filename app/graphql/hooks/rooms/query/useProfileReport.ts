/*
 * Loads a member's profile report on request. The three report fields are selected without
 * subfields, so the generated types can't describe their contents; the interfaces here do that,
 * and casts apply them without a check at run time.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetProfileReportQuery, GetProfileReportQueryVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';

export const GET_PROFILE_Report: TypedDocumentNode<GetProfileReportQuery, GetProfileReportQueryVariables> =
  gql`
  query GetProfileReport($userId: Int!) {
    getProfileReport(userId: $userId) {
      sharedRooms
      attendedEvents
      completedCourses
    }
  }
`;

/**
 * The keys are in the server's spelling, since the report reaches the client as it is. Renaming
 * one here would break the reading of it.
 */
interface ReportedRoom {
  loop_id: number;
  name?: string;
  loop_name?: string;
}

export interface ProfileReport {
  sharedRooms: ReportedRoom[];
  attendedEvents: {
    title: string;
    /** In Unix seconds. */
    start_datetime?: number | null;
    post_id: number;
    loop_id: number;
    loop_name?: string | null;
    alt_post_id?: string | null;
  }[];
  completedCourses: ReportedRoom[];
}

/**
 * One shared array keeps the same identity between renders, so memos and effects that depend on
 * the data don't rerun while there is no report.
 */
const NO_REPORT: never[] = [];

/** A member's rooms, events and courses, for the profile report. */
export function useProfileReport() {
  const [query, { loading, error, data }] = useLazyQuery(GET_PROFILE_Report, { fetchPolicy: 'cache-first' });
  const getProfileReport = useCallback(
    async ({ userId }: { userId: number | string }) => {
      const response = await query({ variables: { userId: toInteger(userId) } });
      return response as { getProfileReport: ProfileReport };
    },
    [query],
  );
  return {
    getProfileReport,
    loading,
    error,
    data: (data?.getProfileReport as ProfileReport | undefined) ?? NO_REPORT,
  };
}
