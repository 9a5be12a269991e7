/*
 * Loads the plug-ins for the plug-in manager and splits them into groups in the browser. The query
 * and the update mutation share one field list, so a saved plug-in comes back as complete as a
 * loaded one.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetAllPluginsQuery, GetAllPluginsQueryVariables } from '__generated__/operations';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { useMemo } from 'react';

/**
 * A plain string of fields, not a gql document, because it is inserted directly into a selection
 * set.
 */
export const MANAGED_PLUGIN_FIELDS = `
  id
  description
  type
  options
  isLegacy
  active
  acl {
    security
    includeUserGroupIds
    excludeUserGroupIds
  }
`;

export const GET_ALL_PLUGINS: TypedDocumentNode<GetAllPluginsQuery, GetAllPluginsQueryVariables> = gql`
  query GetAllPlugins {
    getAllPlugins {
      ${MANAGED_PLUGIN_FIELDS}
    }
  }
`;

export type ManagedPlugin = GetAllPluginsQuery['getAllPlugins'][number];

/** All plug-ins of the tenant, in the groups of the plug-in manager. */
export function useAllPlugins() {
  const { loading, error, data, refetch } = useQuery(GET_ALL_PLUGINS);
  // Before the data arrives, each group is an empty array, so callers can filter or search without
  // a check. Menu links are kept out of the first group.
  const groups = useMemo(() => {
    const plugins = data?.getAllPlugins ?? [];
    return {
      redesignPlugins: plugins.filter(({ isLegacy, type }) => !isLegacy && type !== PluginType.MenuLink),
      menuLinkPlugins: plugins.filter(({ type }) => type === PluginType.MenuLink),
      legacyPlugins: plugins.filter(({ type }) => type === 'Legacy'),
    };
  }, [data]);
  return { loading, error, data: groups, refetch };
}
