import type { PluginParameter } from 'app/plugins/pluginLinkUtils';

/**
 * A menu link to an external page or, if `isExternalLink` is false, to a page of the app. Options that were never set
 * are missing.
 */
export interface MenuLinkOptions {
  title?: string;
  iconUrl?: string;
  isExternalLink?: boolean;
  url?: string;
  /** Each member's URL is in the field `profileFieldName` of their profile. */
  isLinkInUserProfile?: boolean;
  profileFieldName?: string;
  routeAlias?: string;
  sendSession?: boolean;
  includeSessionKey?: boolean;
  isSSOLink?: boolean;
  submitType?: 'POST' | '';
  params?: PluginParameter[];
  deepLink?: boolean;
  screenType?: 'external' | 'modal' | 'wide';
  desktopOnly?: boolean;
  hasCustomMobileUrl?: boolean;
  mobileUrl?: string;
}
