/*
 * Loads a room's policies for one member on demand. The room is fixed by the hook's options, while
 * the user id comes with each getUserPolicies call, and the answer arrives through data rather
 * than the call's promise.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetUserPoliciesQuery, GetUserPoliciesQueryVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import type { Lesson } from 'app/graphql/hooks/dashboards/records';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';

export const GET_USER_POLICIES: TypedDocumentNode<GetUserPoliciesQuery, GetUserPoliciesQueryVariables> = gql`
  query GetUserPolicies($input: UserPoliciesInput!) {
    getUserPolicies(input: $input)
  }
`;

/**
 * Shared so that data keeps its identity while there is nothing to show.
 */
const NO_POLICIES: Lesson[] = [];

interface Options {
  roomId: number | string;
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** A room's policies, and which of them a member has accepted. */
export function useUserPolicies({ roomId, fetchPolicy = 'cache-first' }: Options) {
  const [query, { loading, error, data, refetch }] = useLazyQuery(GET_USER_POLICIES, { fetchPolicy });
  const getUserPolicies = useCallback(
    async ({ userId }: { userId: number }) => {
      await query({ variables: { input: { roomId: toInteger(roomId), userId } } });
    },
    [query, roomId],
  );
  // An empty data array alone is ambiguous: isKnown is false before the first answer and true once
  // one has arrived, even a null one.
  return {
    loading,
    error,
    data: (data?.getUserPolicies as Lesson[] | null | undefined) ?? NO_POLICIES,
    isKnown: data !== undefined,
    getUserPolicies,
    refetch,
  };
}
