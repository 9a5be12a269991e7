/*
 * Queries the editor options and hands out only the inner `settings` value. `data` is undefined
 * for as long as no record has arrived, so callers must be able to go on with their defaults
 * alone.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetFroalaSettingsQuery, GetFroalaSettingsQueryVariables } from '__generated__/operations';

const GET_EDITOR_SETTINGS: TypedDocumentNode<GetFroalaSettingsQuery, GetFroalaSettingsQueryVariables> = gql`
  query GetFroalaSettings {
    getFroalaSettings {
      id
      settings
    }
  }
`;

/** The tenant's options for the rich-text editor, which override the defaults. */
export function useEditorSettings() {
  const { loading, error, data } = useQuery(GET_EDITOR_SETTINGS);
  return { loading, error, data: data?.getFroalaSettings?.settings };
}
