/*
 * Saves one element's visibility and style through a mutation that returns the whole settings
 * record. It selects the same `id` and `settings` as GET_SHOW_HIDE_SETTINGS, so that a normalized
 * cache can match the record by its id. The hook therefore passes no `update` function and asks
 * for no refetch.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  SetShowHideSettingMutation,
  SetShowHideSettingMutationVariables,
} from '__generated__/operations';
import type { ShowHideSetting } from 'app/graphql/hooks/settings/showHideSetting';
import { useCallback } from 'react';

export const SET_SHOW_HIDE_SETTING: TypedDocumentNode<
  SetShowHideSettingMutation,
  SetShowHideSettingMutationVariables
> = gql`
  mutation SetShowHideSetting($input: SetShowHideSettingInput!) {
    setShowHideSetting(input: $input) {
      id
      settings
    }
  }
`;

/** Saves the setting of one element. The response contains the settings of all elements. */
export function useSetShowHideSetting() {
  const [mutate, { loading, error }] = useMutation(SET_SHOW_HIDE_SETTING);
  const setShowHideSetting = useCallback(
    (input: { name: string; value: ShowHideSetting }) => mutate({ variables: { input } }),
    [mutate],
  );
  return { setShowHideSetting, loading, error };
}
