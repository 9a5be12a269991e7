/*
 * Sends a plug-in's edited settings to the server and selects the same fields as the manager's
 * list. The response can therefore replace every value the list shows, without a second request.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  UpdatePluginInput,
  UpdatePluginMutation,
  UpdatePluginMutationVariables,
} from '__generated__/operations';
import { MANAGED_PLUGIN_FIELDS } from 'app/graphql/hooks/plugins/query/useAllPlugins';
import { useCallback } from 'react';

export const UPDATE_PLUGIN: TypedDocumentNode<UpdatePluginMutation, UpdatePluginMutationVariables> = gql`
  mutation UpdatePlugin($input: UpdatePluginInput!) {
    updatePlugin(input: $input) {
      ${MANAGED_PLUGIN_FIELDS}
    }
  }
`;

/** Saves a plug-in's options, and its type and access rule if they are given. */
export function useUpdatePlugin({ pluginId }: { pluginId: number }) {
  const [mutate, { loading, error }] = useMutation(UPDATE_PLUGIN);
  // An omitted setting stays undefined and is dropped from the JSON request, so the server can
  // tell it from a cleared one. The callback changes only with the plug-in or Apollo's mutate
  // function.
  const updatePlugin = useCallback(
    ({ options, type, acl }: Omit<UpdatePluginInput, 'pluginId'>) =>
      mutate({ variables: { input: { pluginId, options, type, acl } } }),
    [mutate, pluginId],
  );
  return { updatePlugin, loading, error };
}
