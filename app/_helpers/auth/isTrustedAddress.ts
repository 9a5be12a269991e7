import { parseAddress } from 'app/_helpers/parseAddress';
import { publishedAppSettings } from 'app/_helpers/zelto';
import { CONFIG } from 'app/config';
import { getMainDomain } from './utils';

const hostOf = (address: string) => (/^https?:/i.test(address) ? parseAddress(address)?.host : undefined);

/** Whether a page may get session keys: only one of the tenant's server or of a plug-in server may. */
export function isTrustedAddress(address: string) {
  const { trusted_plugin_servers = [] } = publishedAppSettings();
  const servers = [getMainDomain(), CONFIG.pluginServerUrl, ...trusted_plugin_servers];
  const host = hostOf(address);
  return host !== undefined && servers.some((server) => hostOf(server) === host);
}
