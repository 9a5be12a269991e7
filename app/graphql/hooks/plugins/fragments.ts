/*
 * Declares a named GraphQL fragment that selects the settings and access rule of a managed
 * plug-in.
 */
import { gql } from '@apollo/client';

export const MANAGED_PLUGIN_FIELDS = gql`
  fragment managedPluginFields on ManagedPlugin {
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
  }
`;
