import { parseUrl } from 'app/_helpers/parseUrl';
import { publishedAppSettings } from 'app/_helpers/zelto';
import { CONFIG } from 'app/config';
import { getMainDomain } from './utils';

const originOf = (address: string) => (/^https?:/i.test(address) ? parseUrl(address)?.origin : undefined);

/** Whether a URL may receive session keys: only the tenant's server and plug-in servers may. */
export function isTrustedUrl(address: string) {
  const { trusted_plugin_servers = [] } = publishedAppSettings();
  const servers = [getMainDomain(), CONFIG.pluginServerUrl, ...trusted_plugin_servers];
  const origin = originOf(address);
  return origin !== undefined && servers.some((server) => originOf(server) === origin);
}
