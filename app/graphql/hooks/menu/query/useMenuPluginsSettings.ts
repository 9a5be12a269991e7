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

/** The outside pages that have an address inside the app; false until they are known. */
export function useMenuPluginsSettings() {
  const { loading, error, data, refetch } = useQuery(GET_MENU_PLUGINS_SETTINGS, {
    // A link may have come into the menu, or been changed, since the last answer.
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    // What is open stays while they are asked for again.
    notifyOnNetworkStatusChange: false,
  });
  return { loading, error, data: data?.getMenuPluginSettings ?? (false as const), refetch };
}
