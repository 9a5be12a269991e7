/*
 * Provides the member's plug-ins of a given type from one query without variables. Since the type
 * isn't part of the request, callers with different types can use the same result and filter it
 * themselves.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetPluginsQuery, GetPluginsQueryVariables } from '__generated__/operations';
import { useSharedQuery } from 'app/graphql/client/useSharedQuery';
import type { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { useMemo } from 'react';

export const GET_PLUGINS: TypedDocumentNode<GetPluginsQuery, GetPluginsQueryVariables> = gql`
  query GetPlugins {
    getPlugins {
      id
      description
      type
      typeSpecificProps
    }
  }
`;

export type PluginRecord = GetPluginsQuery['getPlugins'][number];

/** The member's active plug-ins of one type. All callers share one request. */
export function usePlugins({ type }: { type: PluginType }) {
  const { loading, error, data } = useSharedQuery(GET_PLUGINS);
  // While loading or after an error without data, the list is empty, and isPluginActive is then
  // false too. Check loading before treating false as an answer.
  const plugins = useMemo(
    () => (data?.getPlugins ?? []).filter((plugin) => plugin.type === type),
    [data, type],
  );
  return { loading, error, data: plugins, isPluginActive: plugins.length > 0 };
}
