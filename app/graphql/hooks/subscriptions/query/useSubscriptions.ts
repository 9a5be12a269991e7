/*
 * Reads what a given member follows, optionally limited to one type. The input is part of the
 * cache key, so results for different members or types are stored as separate entries.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { SubscriptionType } from '__generated__/globalTypes';
import type { GetSubscriptionsQuery, GetSubscriptionsQueryVariables } from '__generated__/operations';
import { SUBSCRIPTIONS_DETAILS_FIELDS } from 'app/graphql/hooks/subscriptions/fragments/subscriptionsDetailsFragment';

export const GET_SUBSCRIPTIONS: TypedDocumentNode<GetSubscriptionsQuery, GetSubscriptionsQueryVariables> =
  gql`
  ${SUBSCRIPTIONS_DETAILS_FIELDS}
  query GetSubscriptions($input: SubscriptionInput!) {
    getSubscriptions(input: $input) {
      ...subscriptionsDetailsFields
    }
  }
`;

/** A member's subscriptions: the cached ones first, then refetched. */
export function useSubscriptions({ userId, type }: { userId: number; type?: SubscriptionType }) {
  // Cached data may be outdated, so a request follows even when the cache can answer.
  const { data, loading, error } = useQuery(GET_SUBSCRIPTIONS, {
    variables: { input: { userId, type } },
    fetchPolicy: 'cache-and-network',
  });
  // Reports loading only while there is nothing to show, so a refetch behind cached data causes no
  // spinner.
  return { data: data?.getSubscriptions, loading: loading && !data, error };
}
