/*
 * The query behind both the lazy search and the search on mount; the caller's input selects type,
 * text, room and filters.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SearchQuery, SearchQueryVariables } from '__generated__/operations';

export const SEARCH: TypedDocumentNode<SearchQuery, SearchQueryVariables> = gql`
  query Search($input: SearchByTypeInput!) {
    search(input: $input) {
      id
      type
      label
      typeSpecificProps
    }
  }
`;
