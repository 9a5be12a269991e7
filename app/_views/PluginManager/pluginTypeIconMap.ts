/*
 * Maps plug-in types to the icons on their cards, and supplies a fallback for types without an
 * entry. The map itself never applies the fallback; the code that looks up an icon has to do so.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faCalendarDays } from '@fortawesome/free-solid-svg-icons/faCalendarDays';
import { faCode } from '@fortawesome/free-solid-svg-icons/faCode';
import { faDownload } from '@fortawesome/free-solid-svg-icons/faDownload';
import { faFileContract } from '@fortawesome/free-solid-svg-icons/faFileContract';
import { faHouseLaptop } from '@fortawesome/free-solid-svg-icons/faHouseLaptop';
import { faImage } from '@fortawesome/free-solid-svg-icons/faImage';
import { faPlug } from '@fortawesome/free-solid-svg-icons/faPlug';
import { faPrint } from '@fortawesome/free-solid-svg-icons/faPrint';
import { faShareNodes } from '@fortawesome/free-solid-svg-icons/faShareNodes';
import { faUserLock } from '@fortawesome/free-solid-svg-icons/faUserLock';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';

/**
 * `Partial` makes a lookup possibly undefined, so under strict null checks callers have to handle
 * a missing entry, as in `pluginTypeIconMap[type] ?? OTHER_ICON`. The keys are typed as plain
 * strings, so any type can be looked up, but a forgotten entry causes no compile error and just
 * shows the fallback.
 */
export const pluginTypeIconMap: Partial<Record<string, IconDefinition>> = {
  [PluginType.TermsAndConditions]: faFileContract,
  [PluginType.HomeScreen]: faHouseLaptop,
  [PluginType.HomeBlurb]: faHouseLaptop,
  [PluginType.MainPane]: faHouseLaptop,
  [PluginType.HeaderLeftLogo]: faImage,
  [PluginType.HomeFeedApps]: faShareNodes,
  [PluginType.AdminOnlyEditPermissions]: faUserLock,
  [PluginType.InjectableScript]: faCode,
  [PluginType.CalendarDefaultView]: faCalendarDays,
  [PluginType.PostPrinter]: faPrint,
  [PluginType.WhoViewedDownloader]: faDownload,
};

/** The icon of all other types. */
export const OTHER_ICON = faPlug;
