import { zelto } from 'app/_helpers/zelto';
import { isNative } from 'app/native/isNative';

/*
 * The session lives in three places at once: session storage, local storage and the document's cookies.
 * What one of them refuses or loses, another still has.
 */

const HEADERS = '_HEADERS';
const DEAD_KEY = 'dead_session';
const ENDED = 'session_ended';
const EXPIRED = 'expires=Thu, 01 Jan 1970 00:00:01 GMT';

export const SESSION_KEYS = [
  'shared_key',
  'session_key',
  'original_shared_key',
  'original_session_key',
  'original_user_id',
  'store',
  'tmpnativebackloadurl',
  'main_domain',
  'tmp-redirect',
  'tmp-info_message',
];

// A page on a sister domain can set cookies too; with one of these it could have the session keys sent to its host.
const NEVER_FROM_COOKIES = ['main_domain', 'testing_branch'];

export function supportsSessionStorage() {
  try {
    return Boolean(window.sessionStorage);
  } catch {
    return false;
  }
}

export function supportsLocalStorage() {
  try {
    const { appSettings } = zelto();
    const isAllowed = isNative() || (appSettings !== null && appSettings?.prefer_session_storage !== 1);
    return Boolean(window.localStorage) && isAllowed;
  } catch {
    return false;
  }
}

/** The layers that may be written now, the one that is read first in front. */
export function openStorages(): Storage[] {
  return [
    ...(supportsSessionStorage() ? [window.sessionStorage] : []),
    ...(supportsLocalStorage() ? [window.localStorage] : []),
  ];
}

/** What finds no room in one layer stands in another, where an older value in this one would hide it. */
export function write(storage: Storage, name: string, value: string) {
  try {
    storage.setItem(name, value);
  } catch {
    storage.removeItem(name);
  }
}

export function decodeCookie(text: string) {
  const spaced = text.replaceAll('+', ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return text;
  }
}

function readCookies(): [name: string, value: string][] {
  const pieces = document.cookie.split('; ');
  const end = pieces.indexOf('');
  return pieces.slice(0, end < 0 ? pieces.length : end).map((piece) => {
    const [name = '', ...value] = piece.split('=');
    return [decodeCookie(name), decodeCookie(value.join('='))];
  });
}

/** What the document's cookies say, whatever the other layers hold. */
export const getBrowserCookie = (name: string) => readCookies().find(([cookie]) => cookie === name)?.[1];

function find(name: string, storages: Storage[]) {
  for (const storage of storages) {
    const value = storage.getItem(name);
    if (value) return value;
  }
  return getBrowserCookie(name) ?? false;
}

/** Reads a stored value; false when it is found nowhere. */
export function getCookie(name: string): string | false {
  const value = find(name, openStorages());
  return value !== false && isDead(name, value) ? false : value;
}

/** The choice between the interfaces counts per device before it counts per tab. */
export function getRedesignActiveCookie() {
  return find('redesign_active', openStorages().reverse());
}

function cookieDomain() {
  const { protocol, hostname } = window.location;
  return protocol === 'https:' ? `; domain=.${hostname}; secure` : `; domain=${hostname}`;
}

export function setCookie(name: string, value: string) {
  forgetHeaders();
  for (const storage of openStorages()) write(storage, name, value);
  // Reading decodes, so exactly what decoding would change is encoded; the server knows every other value as it is.
  const encoded = value.replace(/[%+;]/g, encodeURIComponent);
  const sameSite = window.location.protocol === 'https:' ? '; SameSite=None' : '';
  // biome-ignore lint/suspicious/noDocumentCookie: the cookie store is missing on http pages, where tenants run too
  document.cookie = `${name}=${encoded}; path=/${cookieDomain()}${sameSite}`;
}

const device = placeOf(() => window.localStorage);

/** What stands on the device, whether or not the tenant wants sessions there. */
export const readFromDevice = device.read;

/** Each place keeps its own copy, and another tab can have stored a newer session in some of them. */
const PLACES = [
  placeOf(() => window.sessionStorage),
  device,
  { read: getBrowserCookie, remove: expireCookie },
];

function placeOf(open: () => Storage) {
  const attempt = <Result>(use: (storage: Storage) => Result) => {
    try {
      return use(open());
    } catch {
      // Storage that can't be reached holds nothing that would be read again.
      return undefined;
    }
  };
  return {
    read: (name: string) => attempt((storage) => storage.getItem(name)) ?? undefined,
    remove: (name: string) => attempt((storage) => storage.removeItem(name)),
  };
}

function expireCookie(name: string) {
  // The server sets its own cookies without a domain, the client with one: they are two cookies.
  for (const domain of [cookieDomain(), '']) {
    // biome-ignore lint/suspicious/noDocumentCookie: as above
    document.cookie = `${name}=; path=/; ${EXPIRED}${domain}`;
  }
}

/** Clears the names everywhere; with the key of a session, only where no other session is stored. */
export function clearCookies(names: readonly string[], sessionKey?: string) {
  forgetHeaders();
  const isOther = (stored?: string) => Boolean(sessionKey && stored) && stored !== sessionKey;
  const places = PLACES.filter(({ read }) => !isOther(read('session_key')));
  for (const { remove } of places) names.forEach(remove);
}

export function clearAllAuthCookies(sessionKey?: string) {
  clearCookies(SESSION_KEYS, sessionKey);
}

/** Brings what the server set as cookies into web storage, where every later reading looks first. */
export function syncCookiesToLocalStorage() {
  const storage = openStorages().at(-1);
  for (const [name, value] of readCookies()) {
    if (storage && !NEVER_FROM_COOKIES.includes(name)) write(storage, name, value);
  }
}

/** Where a tenant wants sessions to end with the browser, no key may stay in local storage. */
export function keepKeysOutOfLocalStorage() {
  if (isNative() || supportsLocalStorage()) return;
  try {
    for (const name of SESSION_KEYS) window.localStorage.removeItem(name);
  } catch {
    // Nothing can have been stored there.
  }
}

/** A cookie that the page can't remove would bring the key of an ended session back at every start. */
export function buryKey(sessionKey: string) {
  if (supportsSessionStorage()) write(window.sessionStorage, DEAD_KEY, sessionKey);
}

/** Called where the server no longer knows the session, so that the sign-in page can say why it is there. */
export function noteEndedSession() {
  if (supportsSessionStorage()) write(window.sessionStorage, ENDED, 'yes');
}

/** Whether the last session ended without the member's doing; told once. */
export function takeEndedSession() {
  if (!supportsSessionStorage()) return false;
  const hasEnded = window.sessionStorage.getItem(ENDED) !== null;
  window.sessionStorage.removeItem(ENDED);
  return hasEnded;
}

function isDead(name: string, value: string) {
  if (name !== 'session_key' || !supportsSessionStorage()) return false;
  return window.sessionStorage.getItem(DEAD_KEY) === value;
}

/** The header set is computed once for each change of what is stored. */
export function rememberedHeaders(compute: () => Record<string, string>): Record<string, string> {
  if (!supportsSessionStorage()) return compute();
  const remembered = window.sessionStorage.getItem(HEADERS);
  if (remembered) return JSON.parse(remembered) as Record<string, string>;
  const headers = compute();
  write(window.sessionStorage, HEADERS, JSON.stringify(headers));
  return headers;
}

export function forgetHeaders() {
  if (supportsSessionStorage()) window.sessionStorage.removeItem(HEADERS);
}
