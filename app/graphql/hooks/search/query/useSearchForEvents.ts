/*
 * Loads calendar events request by request and collects the answers in a reducer, where
 * mergeEvents combines them; toCalendar then derives the events and room colors for display. A
 * search can dispatch twice: first what Apollo's cache holds, then the server's answer. That
 * answer is written to the cache afterwards, so that a later visit can start from it.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import type {
  EventSearchInput,
  SearchForEventsQuery,
  SearchForEventsQueryVariables,
} from '__generated__/operations';
import { afterPaint } from 'app/_helpers/afterPaint';
import { useTheme } from 'app/theme/useTheme';
import { useCallback, useMemo, useReducer, useState } from 'react';
import { mergeEvents, toCalendar } from './calendarEvents';

export const SEARCH_FOR_EVENTS: TypedDocumentNode<SearchForEventsQuery, SearchForEventsQueryVariables> = gql`
  query SearchForEvents($input: EventSearchInput) {
    searchForEvents(input: $input) {
      id
      text
      allDay
      startTimestamp
      endTimestamp
      creatorTimezone
      description
      room {
        id
        name
      }
    }
  }
`;

/** Loads events by month, and keeps all loaded months while the calendar is mounted. */
export function useSearchForEvents() {
  const client = useApolloClient();
  const { indexedBackgrounds } = useTheme().color;
  const [loaded, takeUp] = useReducer(mergeEvents, { responses: [], rooms: [] });
  // A count rather than a flag, since months can load at the same time: when the first of two
  // requests ends, it drops from 2 to 1 and `loading` stays true.
  const [running, setRunning] = useState(0);
  const [error, setError] = useState<Error>();

  const searchEvents = useCallback(
    async (input?: EventSearchInput) => {
      const query = { query: SEARCH_FOR_EVENTS, variables: input ? { input } : {} };
      const request = JSON.stringify(input ?? {});
      // Taken before the request is sent, so mergeEvents can ignore late answers. If identical
      // requests go out at 100 and 200 and the second is answered first, the answer from 100 is
      // dropped.
      const asked = performance.now();
      const cached = client.readQuery(query);
      // With a time of 0, cached events fill a gap but don't replace an answer to the same request
      // that is already loaded.
      if (cached) takeUp({ request, events: cached.searchForEvents, asked: 0 });
      setRunning((count) => count + 1);
      try {
        // Bypasses the cache, which would take long to store hundreds of events.
        const { data } = await client.query({ ...query, fetchPolicy: 'no-cache' });
        if (data) {
          takeUp({ request, events: data.searchForEvents, asked });
          afterPaint(() => client.writeQuery({ ...query, data }));
        }
        setError(undefined);
        return data;
      } catch (failure) {
        setError(failure as Error);
        throw failure;
      } finally {
        setRunning((count) => count - 1);
      }
    },
    [client],
  );

  const data = useMemo(() => toCalendar(loaded, indexedBackgrounds), [loaded, indexedBackgrounds]);
  return { searchEvents, loading: running > 0, error, data };
}
