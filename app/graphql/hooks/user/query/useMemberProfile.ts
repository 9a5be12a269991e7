/*
 * Defines the profile query and the hook that watches it for one member. Other hooks reuse the
 * query and its result type.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetMemberProfileQuery, GetMemberProfileQueryVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { PROFILE_DETAILS_FIELDS } from 'app/graphql/hooks/user/fragments/profileDetailsFields';

export const GET_MEMBER_PROFILE: TypedDocumentNode<GetMemberProfileQuery, GetMemberProfileQueryVariables> =
  gql`
    ${PROFILE_DETAILS_FIELDS}
    query getMemberProfile($userId: Int!) {
      getMemberProfile(userId: $userId) {
        ...profileDetailsFields
      }
    }
  `;

/**
 * Derived from the query, so it follows changes to the fragment.
 */
export type MemberProfile = GetMemberProfileQuery['getMemberProfile'];

/** A member's full profile: the cached one first, then refetched. The id may be text from the URL. */
export function useMemberProfile(userId: number | string) {
  // With a cached profile, data is filled while loading is still true, so screens should check
  // data first. The id becomes a number because the query demands an Int.
  const { loading, error, data } = useQuery(GET_MEMBER_PROFILE, {
    variables: { userId: toInteger(userId) },
    fetchPolicy: 'cache-and-network',
  });
  return { loading, error, data: data?.getMemberProfile };
}
