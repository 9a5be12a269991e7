/*
 * Gathers the helpers for cookies, storage, sign-in and the server's address in one object for
 * legacy callers. Many entries pass straight through; the others adapt an argument or a result.
 * Where the app settings matter, they are read at each call, so a later change of settings takes
 * effect without rebuilding the object.
 */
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
    /** For browsers without session storage. */
    zstore?: Record<string, string>;
  }
}

/** The session and the server's URL, under their legacy names. */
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
    // The published endpoint counts only in the phone app with the redesign on; `Number` lets both
    // 1 and "1" pass. An empty stored domain becomes false.
    if (!isNative() || Number(full_redesign) !== 1 || !mobile_api_endpoint) return getMainDomain() || false;
    // Storing isn't awaited, so the caller gets the endpoint at once.
    void setMainDomain(mobile_api_endpoint);
    return mobile_api_endpoint;
  },
  setMainDomain,
  clearMainDomain,
  getPreferredPluginServer: (force?: boolean) =>
    getPreferredPluginServer({ force, appSettings: publishedAppSettings() }),
  /** Replaces the placeholder in a text with the key. */
  sharedKey: (text: string) => text.replace('SHARED_KEY', String(getSharedKey())),
  getSharedKey: () => `shared_key=${encodeURIComponent(getSharedKey())}`,

  /** Stores a value until the browser closes. */
  tempStore: (name: string, value: string) => {
    if (supportsSessionStorage()) window.sessionStorage.setItem(name, value);
    // Written even when session storage works, though reading then ignores this copy.
    window.zstore = { ...window.zstore, [name]: value };
  },
  // A missing name gives null from session storage, but false from the copy on the window.
  getFromTempStore: (name: string) =>
    supportsSessionStorage() ? window.sessionStorage.getItem(name) : (window.zstore?.[name] ?? false),
};
