/*
 * Removes one subscription of a given member, as the counterpart of useAddSubscription. The
 * response lists what the member still follows, and the follow flag stored with the room, profile
 * or search itself is invalidated separately.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SubscriptionType } from '__generated__/globalTypes';
import type {
  RemoveSubscriptionMutation,
  RemoveSubscriptionMutationVariables,
} from '__generated__/operations';
import { SUBSCRIPTIONS_DETAILS_FIELDS } from 'app/graphql/hooks/subscriptions/fragments/subscriptionsDetailsFragment';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { forgetFollowed } from './forgetFollowed';

export const REMOVE_SUBSCRIPTION: TypedDocumentNode<
  RemoveSubscriptionMutation,
  RemoveSubscriptionMutationVariables
> = gql`
  ${SUBSCRIPTIONS_DETAILS_FIELDS}
  mutation RemoveSubscription($input: SubscriptionInput!) {
    removeSubscription(input: $input) {
      ...subscriptionsDetailsFields
    }
  }
`;

/** Unsubscribes a member from something. On failure, shows a toast and rejects. */
export function useRemoveSubscription({ userId, type }: { userId: number; type: SubscriptionType }) {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(REMOVE_SUBSCRIPTION);
  const unsubscribe = useCallback(
    async ({ subscriptionId }: { subscriptionId: number }) => {
      const response = await mutate({
        variables: { input: { userId, type, subscriptionId } },
        // The response holds only the remaining subscriptions, so it can't correct the record that
        // was just unfollowed. For type 'folders' this evicts the cached rooms, since folders are
        // part of them.
        update: (cache) => forgetFollowed(cache, type, subscriptionId),
      });
      // Missing data is the sign of failure. Without this line, `unsubscribe` would resolve as if
      // it had worked.
      if (!response.data) throw response.error;
    },
    [mutate, type, userId],
  );
  return { unsubscribe, loading, error };
}
