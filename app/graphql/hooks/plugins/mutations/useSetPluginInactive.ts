import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { SetPluginInactiveMutation, SetPluginInactiveMutationVariables } from '__generated__/operations';

export const SET_PLUGIN_INACTIVE: TypedDocumentNode<
  SetPluginInactiveMutation,
  SetPluginInactiveMutationVariables
> = gql`
  mutation SetPluginInactive($pluginId: Int!) {
    setPluginInactive(pluginId: $pluginId) {
      id
      active
    }
  }
`;

/** Switches a plug-in off for everybody. */
export function useSetPluginInactive({ pluginId }: { pluginId: number }) {
  const [setPluginInactive, { loading, error }] = useMutation(SET_PLUGIN_INACTIVE, {
    variables: { pluginId },
  });
  return { setPluginInactive, loading, error };
}
