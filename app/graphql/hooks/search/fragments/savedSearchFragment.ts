/*
 * Lists a saved search's fields once, for the operations that include this fragment.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SavedSearchFieldsFragment } from '__generated__/operations';

export const SAVED_SEARCH_FIELDS: TypedDocumentNode<SavedSearchFieldsFragment> = gql`
  fragment savedSearchFields on SavedSearch {
    id
    name
    params
    subscribed
    typeSpecificProps
  }
`;
