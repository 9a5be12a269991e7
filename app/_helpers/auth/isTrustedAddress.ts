import { publishedAppSettings } from 'app/_helpers/zelto';
import { CONFIG } from 'app/config';
import { getMainDomain } from './utils';

/** Whether a page may get session keys: only one of the tenant's server or of a plug-in server may. */
export function isTrustedAddress(address: string) {
  const servers = [
    getMainDomain(),
    CONFIG.pluginServerUrl,
    ...(publishedAppSettings().trusted_plugin_servers ?? []),
  ];
  const hosts = servers.filter((server) => URL.canParse(server)).map((server) => new URL(server).host);
  if (!URL.canParse(address)) return false;
  const { protocol, host } = new URL(address);
  return /^https?:$/.test(protocol) && hosts.includes(host);
}
