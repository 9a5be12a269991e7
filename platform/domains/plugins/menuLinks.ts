/*
 * Turns the plug-ins of type 'MenuLink' that the viewer can see into complete records. Saved
 * options may lack any field, so the defaults are filled in here and readers of the records need
 * none of their own.
 */
import type { Context } from '../../context';
import type { Plugin } from './tables';
import { pluginsFor } from './visibility';

/** The options that the settings form of a menu link saves. Unchanged ones are missing. */
interface MenuLinkOptions {
  title?: string;
  iconUrl?: string;
  iconName?: string;
  isExternalLink?: boolean;
  url?: string;
  isLinkInUserProfile?: boolean;
  profileFieldName?: string;
  /**
   * "crew" and "//crew" both lead to "/crew". Without an alias, or with an empty one, the link
   * leads to the plug-in's own path, such as "/plugins/7".
   */
  routeAlias?: string;
  sendSession?: boolean;
  isSSOLink?: boolean;
  submitType?: string;
  params?: { name: string; value: string }[];
  deepLink?: boolean;
  /**
   * Returned under the name `type`.
   */
  screenType?: string;
  desktopOnly?: boolean;
  hasCustomMobileUrl?: boolean;
  mobileUrl?: string;
}

/** The member's links to external pages. Missing options have the defaults of the settings form. */
export function menuLinksFor(context: Context) {
  return pluginsFor(context)
    .filter(({ type }) => type === 'MenuLink')
    .map(menuLinkRecord);
}

function menuLinkRecord({ id, description, options }: Plugin) {
  const link = JSON.parse(options) as MenuLinkOptions;
  // An empty title falls back to the description because of `||`, whereas `??` keeps a saved false
  // or empty string and replaces only null or missing values.
  return {
    id,
    value: link.title || description,
    url: link.url ?? '',
    iconUrl: link.iconUrl ?? '',
    iconName: link.iconName ?? '',
    href: link.routeAlias ? `/${link.routeAlias.replace(/^\/+/, '')}` : `/plugins/${id}`,
    sendSession: link.sendSession ?? false,
    deepLink: link.deepLink ?? true,
    type: link.screenType ?? 'external',
    desktopOnly: link.desktopOnly ?? false,
    params: link.params ?? [],
    isExternalLink: link.isExternalLink ?? true,
    hasCustomMobileUrl: link.hasCustomMobileUrl ?? false,
    mobileUrl: link.mobileUrl ?? '',
    isSSOLink: link.isSSOLink ?? false,
    submitType: link.submitType ?? '',
    isLinkInUserProfile: link.isLinkInUserProfile ?? false,
    profileFieldName: link.profileFieldName ?? '',
  };
}
