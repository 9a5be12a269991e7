import { parseUrl } from 'app/_helpers/parseUrl';
import { publishedAppSettings } from 'app/_helpers/zelto';
import { CONFIG } from 'app/config';
import { getMainDomain } from './utils';

const originOf = (url: string) => (/^https?:/i.test(url) ? parseUrl(url)?.origin : undefined);

/** Whether a URL may receive session keys: only the tenant's server and plug-in servers may. */
export function isTrustedUrl(url: string) {
  const { trusted_plugin_servers = [] } = publishedAppSettings();
  const servers = [getMainDomain(), CONFIG.pluginServerUrl, ...trusted_plugin_servers];
  const origin = originOf(url);
  return origin !== undefined && servers.some((server) => originOf(server) === origin);
}
