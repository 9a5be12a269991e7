/*
 * Offers the profile query as a function instead of running it on render. It shares
 * GET_MEMBER_PROFILE with useMemberProfile, so both use the same cache entries.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { toInteger } from 'app/_helpers/toInteger';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';
import { GET_MEMBER_PROFILE } from './useMemberProfile';

/** Fetches a profile on demand. */
export function useLazyMemberProfile({
  fetchPolicy = 'cache-first',
}: {
  /**
   * By default a cached profile is returned without a request; useUploadProfileImage passes
   * "network-only" to avoid that.
   */
  fetchPolicy?: WatchQueryFetchPolicy;
} = {}) {
  const [query, { loading, error }] = useLazyQuery(GET_MEMBER_PROFILE, { fetchPolicy });
  const getMemberProfile = useCallback(
    ({ userId }: { userId: number | string }) => query({ variables: { userId: toInteger(userId) } }),
    [query],
  );
  return { getMemberProfile, loading, error };
}
