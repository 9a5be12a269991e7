/*
 * Switches one plug-in off, as the counterpart of useSetPluginActive. The server returns the id
 * and the flag, which is enough for Apollo to update lists that have this plug-in in the cache.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { SetPluginInactiveMutation, SetPluginInactiveMutationVariables } from '__generated__/operations';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';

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

/** Deactivates a plug-in for everybody, with an optimistic update. */
export function useSetPluginInactive({ pluginId }: { pluginId: number }) {
  // The flag turns false in the cache before the server answers and returns to its former value on
  // an error. Keep the queue name equal to the one used for activation.
  const [setPluginInactive, { loading, error }] = useMutation(SET_PLUGIN_INACTIVE, {
    variables: { pluginId },
    optimisticResponse: { setPluginInactive: { __typename: 'ManagedPlugin', id: pluginId, active: false } },
    context: { ...IDEMPOTENT, queue: `plug-in ${pluginId}` },
  });
  return { setPluginInactive, loading, error };
}
