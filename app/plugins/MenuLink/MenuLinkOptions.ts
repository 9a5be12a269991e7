import type { PluginParameter } from 'app/plugins/pluginLinkUtils';

/** An outside page in the menu. What nobody has set is missing. */
export interface MenuLinkOptions {
  title?: string;
  iconUrl?: string;
  isExternalLink?: boolean;
  url?: string;
  /** Each member's own address stands in their profile, in the field `profileFieldName`. */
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
