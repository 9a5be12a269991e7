/*
 * Adds one subscription for a given member and returns that member's complete subscriptions, in
 * the same fields that GET_SUBSCRIPTIONS selects. The room, profile or search concerned keeps its
 * own follow flag in the cache, which forgetFollowed invalidates.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SubscriptionType } from '__generated__/globalTypes';
import type { AddSubscriptionMutation, AddSubscriptionMutationVariables } from '__generated__/operations';
import { SUBSCRIPTIONS_DETAILS_FIELDS } from 'app/graphql/hooks/subscriptions/fragments/subscriptionsDetailsFragment';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { forgetFollowed } from './forgetFollowed';

export const ADD_SUBSCRIPTION: TypedDocumentNode<AddSubscriptionMutation, AddSubscriptionMutationVariables> =
  gql`
  ${SUBSCRIPTIONS_DETAILS_FIELDS}
  mutation addSubscription($input: SubscriptionInput!) {
    addSubscription(input: $input) {
      ...subscriptionsDetailsFields
    }
  }
`;

/** Subscribes a member to something. On failure, shows a toast and rejects. */
export function useAddSubscription({ userId, type }: { userId: number; type: SubscriptionType }) {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(ADD_SUBSCRIPTION);
  const subscribe = useCallback(
    async ({ subscription }: { subscription: number }) => {
      // The target's id goes into `subscription` here, whereas removal sends it as
      // `subscriptionId`.
      const response = await mutate({
        variables: { input: { userId, type, subscription } },
        // With the type 'members' and the id 3, for example, this evicts `subscribed` from
        // `User:3`.
        update: (cache) => forgetFollowed(cache, type, subscription),
      });
      // A failed mutation resolves without data instead of rejecting, so the error is thrown here
      // for callers that await `subscribe`.
      if (!response.data) throw response.error;
    },
    [mutate, type, userId],
  );
  return { subscribe, loading, error };
}
