/*
 * Maps plug-in types to their settings forms, which are imported dynamically, so that importing
 * the map doesn't pull in the code of the forms. A type that isn't listed gives undefined, which
 * the caller has to handle; DefaultPluginSettings is exported beside the map for such types. Each
 * imported module needs a default export that accepts PluginSettingsProps, as the components from
 * withUpdatePluginSettingsWrapper do.
 */
import { preloadable } from 'app/_helpers/preloadable';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import type { ComponentType } from 'react';
import type { PluginSettingsProps } from './withUpdatePluginSettingsWrapper';

/**
 * Kept outside the map, since it belongs to no single type.
 */
export const DefaultPluginSettings = preloadable(() => import('./DefaultPluginSettings'));

/** The settings form of each type that has one. */
export const pluginTypeToPluginSettingsMaps: Partial<Record<string, ComponentType<PluginSettingsProps>>> = {
  [PluginType.HomeScreen]: preloadable(() => import('app/plugins/HomeScreen/HomeScreenSettings')),
  [PluginType.MenuLink]: preloadable(() => import('app/plugins/MenuLink/MenuLinkSettings')),
  [PluginType.TermsAndConditions]: preloadable(
    () => import('app/plugins/TermsAndConditions/TermsAndConditionsSettings'),
  ),
  [PluginType.HomeBlurb]: preloadable(() => import('app/plugins/HomeBlurb/HomeBlurbSettings')),
  [PluginType.HeaderLeftLogo]: preloadable(() => import('app/plugins/HeaderLeftLogo/HeaderLeftLogoSettings')),
  [PluginType.MainPane]: preloadable(() => import('app/plugins/MainPane/MainPaneSettings')),
  [PluginType.HomeFeedApps]: preloadable(() => import('app/plugins/HomeFeedApps/HomeFeedAppsSettings')),
  [PluginType.InjectableScript]: preloadable(
    () => import('app/plugins/InjectableScript/InjectableScriptSettings'),
  ),
  [PluginType.CalendarDefaultView]: preloadable(
    () => import('app/plugins/CalendarDefaultView/CalendarDefaultViewSettings'),
  ),
  [PluginType.PostPrinter]: preloadable(() => import('app/plugins/PostPrinter/PostPrinterSettings')),
  [PluginType.WhoViewedDownloader]: preloadable(
    () => import('app/plugins/WhoViewedDownloader/WhoViewedDownloaderSetting'),
  ),
};
