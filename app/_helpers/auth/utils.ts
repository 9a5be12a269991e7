import { phrase } from 'app/_helpers/phrase';
import { publishedAppSettings } from 'app/_helpers/zelto';
import { CONFIG } from 'app/config';
import { isNative } from 'app/native/isNative';
import type { AppSettings } from 'app/types/appSettings';
import { isDesktopApp } from './mainDomain';
import { announceSessionChange } from './sessionChange';
import {
  buryKey,
  clearCookies,
  getCookie,
  getRedesignActiveCookie,
  noteEndedSession,
  rememberedHeaders,
  SESSION_KEYS,
} from './storage';

export { getDevice } from 'app/_helpers/phonePlatform';
export {
  clearMainDomain,
  getMainDomain,
  isDesktopApp,
  isGenericNativeApp,
  setMainDomain,
} from './mainDomain';
export {
  clearAllAuthCookies,
  clearCookies,
  getCookie,
  setCookie,
  supportsLocalStorage,
  supportsSessionStorage,
  syncCookiesToLocalStorage,
} from './storage';

export const getSharedKey = () => getCookie('shared_key');
export const getSessionKey = () => getCookie('session_key');

export function isLoggedIn() {
  return Boolean(getSharedKey() && getSessionKey());
}

/** The headers of every request to the tenant's server. */
export function getAuthHeaders(): Record<string, string> {
  return rememberedHeaders(() => {
    const sharedKey = getSharedKey();
    const sessionKey = getSessionKey();
    return {
      zv: '4',
      ...(isNative() && { 'x-taluvren-native': 'yes' }),
      ...(sharedKey && sessionKey && { 'x-zelto-session-key': sessionKey, 'x-zelto-shared-key': sharedKey }),
      ...(getRedesignActiveCookie() === 'true' && { 'x-taluvren-redesign-active': 'true' }),
    };
  });
}

/** The session key that this tab sends. The stored key may be newer. */
export const getSentKey = () => getAuthHeaders()['x-zelto-session-key'];

/**
 * Handles a request that was rejected because its session has ended: clears the keys and reloads the app, either in a
 * session that another tab has started since, or on the sign-in page.
 */
export function leaveEndedSession(sentKey: string | undefined, names = SESSION_KEYS) {
  // If several requests are rejected at once, only the first one ends the session.
  if (sentKey !== getSentKey()) return;
  if (sentKey) {
    clearCookies(names, sentKey);
    buryKey(sentKey);
  }
  // Until the page has unloaded, requests of the old session must not be sent with the new keys.
  if (isLoggedIn()) announceSessionChange();
  else noteEndedSession();
  reload();
}

/** Includes the administrator's own keys. Otherwise the next member on this device could switch to that account. */
const KEYS = ['shared_key', 'session_key', 'original_shared_key', 'original_session_key', 'original_user_id'];

/**
 * Checks a response of the legacy REST calls: reloads the app if the session has ended, and throws on any other error
 * status.
 */
export function authHandler(response: Response, sentKey = getSentKey()) {
  if (response.status === 401) leaveEndedSession(sentKey, KEYS);
  // HTTP/2 has no status text.
  const { status, statusText } = response;
  if (status === 401) throw new Error(statusText);
  if (status === 405) throw new Error(statusText || phrase('err_removed'));
  if (status === 429) throw new Error(statusText || phrase('requests_throttled'));
  return response;
}

export function reload() {
  if (isNative()) window.hybridShell?.splashScreen?.show();
  if (isDesktopApp()) window.desktopShell?.send('refresh-app', { params: {} });
  else window.location.reload();
}

export function getPreferredPluginServer({
  force,
  appSettings,
}: {
  force?: boolean;
  appSettings: AppSettings;
}) {
  return (!force && appSettings.trusted_plugin_servers?.[0]) || CONFIG.pluginServerUrl;
}

export function appendParamToUrl(url: string, params: Record<string, string>) {
  const query = Object.entries(params).map((pair) => pair.map(encodeURIComponent).join('='));
  return query.length === 0 ? url : `${url}${url.includes('?') ? '&' : '?'}${query.join('&')}`;
}

/** False only for tenants whose members can still switch to the classic interface. */
export function isFullyOnRedesign() {
  const settings = publishedAppSettings();
  return !('full_redesign' in settings) || Boolean(settings.full_redesign);
}
