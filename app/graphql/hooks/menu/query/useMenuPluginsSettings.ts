import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type {
  GetMenuPluginSettingsQuery,
  GetMenuPluginSettingsQueryVariables,
} from '__generated__/operations';

export const GET_MENU_PLUGINS_SETTINGS: TypedDocumentNode<
  GetMenuPluginSettingsQuery,
  GetMenuPluginSettingsQueryVariables
> = gql`
  query getMenuPluginSettings {
    getMenuPluginSettings {
      id
      value
      url
      iconUrl
      iconName
      href
      sendSession
      deepLink
      type
      desktopOnly
      params
      isExternalLink
      hasCustomMobileUrl
      mobileUrl
      isSSOLink
      submitType
      isLinkInUserProfile
      profileFieldName
    }
  }
`;

export type MenuLinkPluginSettings = GetMenuPluginSettingsQuery['getMenuPluginSettings'][number];

/** The external pages that have a path in the app. False until they have loaded. */
export function useMenuPluginsSettings() {
  const { loading, error, data, refetch } = useQuery(GET_MENU_PLUGINS_SETTINGS, {
    // Links may have been added or changed since the cached response.
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    // The open page stays during the refetch.
    notifyOnNetworkStatusChange: false,
  });
  return { loading, error, data: data?.getMenuPluginSettings ?? (false as const), refetch };
}
