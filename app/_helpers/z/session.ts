import {
  authHandler,
  clearCookies,
  getAuthHeaders,
  getCookie,
  getMainDomain,
  getPreferredPluginServer,
  getSharedKey,
  isLoggedIn,
  reload,
  setCookie,
  setMainDomain,
  supportsSessionStorage,
  syncCookiesToLocalStorage,
} from 'app/_helpers/auth';
import { decodeCookie, getBrowserCookie } from 'app/_helpers/auth/storage';
import { clearMainDomain, supportsLocalStorage } from 'app/_helpers/auth/utils';
import { request } from 'app/_helpers/request';
import { publishedAppSettings } from 'app/_helpers/zelto';
import { isNative } from 'app/native/isNative';

declare global {
  interface Window {
    /** Of browsers that keep no session storage. */
    zstore?: Record<string, string>;
  }
}

/** The session and the way to the server, under the names that older code knows. */
export const session = {
  supportsSessionStorage,
  supportsLocalStorage,
  getCookie,
  getBrowserCookie,
  deCookie: decodeCookie,
  setCookie,
  clearCookies,
  delCookie: (name: string) => clearCookies([name]),
  syncCookiesToLocalStorage,
  isLoggedIn,
  getAuthHeaders,
  authHandler,
  reload,
  request,
  returnJSON: (response: Response) => response.json() as Promise<unknown>,
  getMainDomain: () => {
    const { full_redesign, mobile_api_endpoint } = publishedAppSettings();
    if (!isNative() || Number(full_redesign) !== 1 || !mobile_api_endpoint) return getMainDomain() || false;
    void setMainDomain(mobile_api_endpoint);
    return mobile_api_endpoint;
  },
  setMainDomain,
  clearMainDomain,
  getPreferredPluginServer: (force?: boolean) =>
    getPreferredPluginServer({ force, appSettings: publishedAppSettings() }),
  /** Fills in the key where a text names its place. */
  sharedKey: (text: string) => text.replace('SHARED_KEY', String(getSharedKey())),
  getSharedKey: () => `shared_key=${encodeURIComponent(getSharedKey())}`,

  /** Keeps a value for this session of the browser. */
  tempStore: (name: string, value: string) => {
    if (supportsSessionStorage()) window.sessionStorage.setItem(name, value);
    window.zstore = { ...window.zstore, [name]: value };
  },
  getFromTempStore: (name: string) =>
    supportsSessionStorage() ? window.sessionStorage.getItem(name) : (window.zstore?.[name] ?? false),
};
