import { parseUrl } from 'app/_helpers/parseUrl';
import { publishedAppSettings } from 'app/_helpers/zelto';
import { openStorages, readFromDevice, supportsLocalStorage, supportsSessionStorage, write } from './storage';

/** Phone apps in which members choose their server at sign-in. Every other phone app belongs to one tenant. */
const GENERIC_CUSTOM_APPS = ['com.taluvren.all', 'com.morvane.mvall'];

export const LOCAL_DEV_MAIN_DOMAIN = 'http://localhost:4100';

/** Tenants whose server has another name than their phone app. */
const overwriteBuildNamesMap: Record<string, string> = {
  'com.harbourpine.crew': 'https://crew.harbourpine.example',
};

export function isGenericNativeApp() {
  return GENERIC_CUSTOM_APPS.includes(window.hybridShell?.buildInfo?.packageId ?? '');
}

/** The desktop shell provides this message channel. */
export function isDesktopApp() {
  return window.desktopShell !== undefined;
}

function adjustDomainForBranchTesting(domain: string) {
  const branch = readFromDevice('testing_branch');
  if (!branch) return publishedAppSettings().redesign_mobile_api_endpoint || domain;
  const parsedUrl = parseUrl(domain);
  if (domain === LOCAL_DEV_MAIN_DOMAIN || !parsedUrl) return domain;
  const { protocol, hostname, port } = parsedUrl;
  const parts = hostname.split('-');
  const host = parts.length === 2 ? parts[1] : hostname;
  return `${protocol}//${branch}-${host}${port && `:${port}`}`;
}

function getDomainNameFromBuildName(packageId: string) {
  return `https://${packageId.split('.').reverse().join('.')}`;
}

/** The base URL of the tenant's server, or '' if the member hasn't chosen one yet. */
export function getMainDomain(): string {
  const stored =
    (supportsLocalStorage() && window.localStorage.getItem('main_domain')) ||
    (supportsSessionStorage() && window.sessionStorage.getItem('main_domain'));
  if (stored) return adjustDomainForBranchTesting(stored);

  if (isGenericNativeApp()) return '';
  const { origin, protocol } = window.location;
  if (protocol === 'file:' || protocol === 'local:') {
    const packageId = window.hybridShell?.buildInfo?.packageId;
    if (!packageId) return '';
    return overwriteBuildNamesMap[packageId] ?? getDomainNameFromBuildName(packageId);
  }
  void setMainDomain(origin);
  return origin;
}

export async function setMainDomain(domain: string) {
  const parsedUrl = /^https?:\/\//.test(domain) ? domain : `https://${domain}`;
  for (const storage of openStorages()) write(storage, 'main_domain', parsedUrl);
}

/** Clears the server only in apps where the member can choose another one. */
export function clearMainDomain() {
  if (!isGenericNativeApp() && !isDesktopApp()) return;
  for (const storage of openStorages()) storage.removeItem('main_domain');
}
