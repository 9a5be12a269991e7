/*
 * Turns off the subscription to a saved search by its id, and passes a failure on to the caller as
 * a rejection.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UnsubscribeFromSearchMutation,
  UnsubscribeFromSearchMutationVariables,
} from '__generated__/operations';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';

/**
 * With the id and the new `subscribed` in the response, Apollo updates the cached record with that
 * id.
 */
export const UNSUBSCRIBE_FROM_SEARCH: TypedDocumentNode<
  UnsubscribeFromSearchMutation,
  UnsubscribeFromSearchMutationVariables
> = gql`
  mutation UnsubscribeFromSearch($input: SavedSearchInput!) {
    unsubscribeFromSearch(input: $input) {
      id
      subscribed
    }
  }
`;

/** Unsubscribes from a saved search. On failure, shows a toast and rejects. */
export function useUnsubscribeFromSearch() {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(UNSUBSCRIBE_FROM_SEARCH);
  const unsubscribeFromSearch = useCallback(
    async ({ id }: { id: string }) => {
      const response = await mutate({ variables: { input: { id } } });
      // `mutate` can resolve without data, so the error has to be thrown for the caller to notice.
      if (!response.data) throw response.error;
    },
    [mutate],
  );
  return { unsubscribeFromSearch, loading, error };
}
