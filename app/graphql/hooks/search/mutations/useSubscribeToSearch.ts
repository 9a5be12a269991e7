import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SubscribeToSearchMutation, SubscribeToSearchMutationVariables } from '__generated__/operations';
import { GET_SAVED_SEARCH } from 'app/graphql/hooks/search/query/useSavedSearch';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';

export const SUBSCRIBE_TO_SEARCH: TypedDocumentNode<
  SubscribeToSearchMutation,
  SubscribeToSearchMutationVariables
> = gql`
  mutation SubscribeToSearch($input: SavedSearchInput!) {
    subscribeToSearch(input: $input) {
      id
      name
      searchValue
      subscribed
    }
  }
`;

/** Saves a search under a name and subscribes to it. On failure, shows a toast and rejects. */
export function useSubscribeToSearch() {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(SUBSCRIBE_TO_SEARCH);
  const subscribeToSearch = useCallback(
    async ({ searchValue, name }: { searchValue: string; name: string }) => {
      const response = await mutate({
        variables: { input: { searchValue, name } },
        // The cache still says that there is no saved search for this value.
        refetchQueries: [{ query: GET_SAVED_SEARCH, variables: { input: { searchValue } } }],
        awaitRefetchQueries: true,
      });
      if (!response.data) throw response.error;
    },
    [mutate],
  );
  return { subscribeToSearch, loading, error };
}
