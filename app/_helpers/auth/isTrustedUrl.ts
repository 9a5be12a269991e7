import { parseUrl } from 'app/_helpers/parseUrl';
import { publishedAppSettings } from 'app/_helpers/zelto';
import { CONFIG } from 'app/config';
import { getMainDomain } from './utils';

const hostOf = (address: string) => (/^https?:/i.test(address) ? parseUrl(address)?.host : undefined);

/** Whether a URL may receive session keys: only the tenant's server and plug-in servers may. */
export function isTrustedUrl(address: string) {
  const { trusted_plugin_servers = [] } = publishedAppSettings();
  const servers = [getMainDomain(), CONFIG.pluginServerUrl, ...trusted_plugin_servers];
  const host = hostOf(address);
  return host !== undefined && servers.some((server) => hostOf(server) === host);
}
