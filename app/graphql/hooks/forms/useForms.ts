/*
 * Lists all forms with their fields. It adds searchType to the shared selection, which GET_FORM
 * doesn't request.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetFormsQuery, GetFormsQueryVariables } from '__generated__/operations';
import { FORM_FIELD } from './getForm';

export const GET_FORMS: TypedDocumentNode<GetFormsQuery, GetFormsQueryVariables> = gql`
  query GetForms {
    getForms {
      id
      name
      type
      status
      fields {
        ${FORM_FIELD}
        searchType
      }
      searchable
      canCreatePost
      canCreateFolder
    }
  }
`;

/** All forms, for pickers. */
export function useForms() {
  const { loading, error, data } = useQuery(GET_FORMS);
  // Turns a null list into undefined, so callers have one value to check for no list.
  return { loading, error, data: data?.getForms ?? undefined };
}
