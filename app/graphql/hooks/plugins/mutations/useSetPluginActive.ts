/*
 * Switches one plug-in on. The mutation selects only the id and the active flag, so Apollo merges
 * that flag into the cached record.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { SetPluginActiveMutation, SetPluginActiveMutationVariables } from '__generated__/operations';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';

export const SET_PLUGIN_ACTIVE: TypedDocumentNode<SetPluginActiveMutation, SetPluginActiveMutationVariables> =
  gql`
  mutation SetPluginActive($pluginId: Int!) {
    setPluginActive(pluginId: $pluginId) {
      id
      active
    }
  }
`;

/** Activates a plug-in for everybody, with an optimistic update. */
export function useSetPluginActive({ pluginId }: { pluginId: number }) {
  // The optimistic record needs its type name and id for the cache to find it, and Apollo rolls it
  // back if the mutation fails. The queue name, such as "plug-in 2", is the same as in
  // useSetPluginInactive.
  const [setPluginActive, { loading, error }] = useMutation(SET_PLUGIN_ACTIVE, {
    variables: { pluginId },
    optimisticResponse: { setPluginActive: { __typename: 'ManagedPlugin', id: pluginId, active: true } },
    context: { ...IDEMPOTENT, queue: `plug-in ${pluginId}` },
  });
  return { setPluginActive, loading, error };
}
