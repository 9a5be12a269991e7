/*
 * Reads one saved search as soon as the component mounts. The fields come from a shared fragment,
 * which has to be embedded in the query document that spreads it.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetSavedSearchQuery, GetSavedSearchQueryVariables } from '__generated__/operations';
import { SAVED_SEARCH_FIELDS } from 'app/graphql/hooks/search/fragments/savedSearchFragment';

export const GET_SAVED_SEARCH: TypedDocumentNode<GetSavedSearchQuery, GetSavedSearchQueryVariables> = gql`
  ${SAVED_SEARCH_FIELDS}
  query GetSavedSearch($input: SavedSearchInput!) {
    getSavedSearch(input: $input) {
      ...savedSearchFields
    }
  }
`;

/** The member's saved search with this id or search value, if there is one. */
export function useSavedSearch({ id, searchValue }: { id?: string; searchValue?: string }) {
  const { loading, error, data } = useQuery(GET_SAVED_SEARCH, { variables: { input: { id, searchValue } } });
  // Null from the server becomes undefined, so "not saved" looks like "not loaded yet"; `loading`
  // and `error` tell them apart.
  return { loading, error, data: data?.getSavedSearch ?? undefined };
}
