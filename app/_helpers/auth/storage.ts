import { zelto } from 'app/_helpers/zelto';
import { isNative } from 'app/native/isNative';

/*
 * The session is stored in three places: session storage, local storage and cookies. If one is full, blocked or
 * cleared, another still has it.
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

// Pages on sibling domains can set cookies, too. With one of these they could have the session keys sent to their own
// host.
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

/** The storage layers that can be written, in the order in which they are read. */
export function openStorages(): Storage[] {
  return [
    ...(supportsSessionStorage() ? [window.sessionStorage] : []),
    ...(supportsLocalStorage() ? [window.localStorage] : []),
  ];
}

/** Removes the old value if the storage is full: it would hide the new one in the next layer. */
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

/** Reads only cookies, whatever the other layers hold. */
export const getBrowserCookie = (name: string) => readCookies().find(([cookie]) => cookie === name)?.[1];

function find(name: string, storages: Storage[]) {
  for (const storage of storages) {
    const value = storage.getItem(name);
    if (value) return value;
  }
  return getBrowserCookie(name) ?? false;
}

/** Reads a stored value. Returns false if no layer has it. */
export function getCookie(name: string): string | false {
  const value = find(name, openStorages());
  return value !== false && isDead(name, value) ? false : value;
}

/** The choice of interface is read from the device first, then from the tab. */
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
  // Encodes only characters that decoding would change, since the server reads all other values as they are.
  const encoded = value.replace(/[%+;]/g, encodeURIComponent);
  const sameSite = window.location.protocol === 'https:' ? '; SameSite=None' : '';
  // biome-ignore lint/suspicious/noDocumentCookie: the cookie store is missing on http pages, where tenants run too
  document.cookie = `${name}=${encoded}; path=/${cookieDomain()}${sameSite}`;
}

const device = placeOf(() => window.localStorage);

/** Reads local storage, even if the tenant wants no session there. */
export const readFromDevice = device.read;

/** Each place has its own value: another tab may have stored a newer session in some of them. */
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
      // Without access to the storage, there is nothing to read.
      return undefined;
    }
  };
  return {
    read: (name: string) => attempt((storage) => storage.getItem(name)) ?? undefined,
    remove: (name: string) => attempt((storage) => storage.removeItem(name)),
  };
}

function expireCookie(name: string) {
  // The server sets its cookies without a domain, the client with one, so there can be two cookies with the same name.
  for (const domain of [cookieDomain(), '']) {
    // biome-ignore lint/suspicious/noDocumentCookie: as above
    document.cookie = `${name}=; path=/; ${EXPIRED}${domain}`;
  }
}

/** Clears the names in all layers. With a session key, skips the layers that hold another session. */
export function clearCookies(names: readonly string[], sessionKey?: string) {
  forgetHeaders();
  const isOther = (stored?: string) => Boolean(sessionKey && stored) && stored !== sessionKey;
  const places = PLACES.filter(({ read }) => !isOther(read('session_key')));
  for (const { remove } of places) names.forEach(remove);
}

export function clearAllAuthCookies(sessionKey?: string) {
  clearCookies(SESSION_KEYS, sessionKey);
}

/** Copies the server's cookies into web storage, which is read first. */
export function syncCookiesToLocalStorage() {
  const storage = openStorages().at(-1);
  for (const [name, value] of readCookies()) {
    if (storage && !NEVER_FROM_COOKIES.includes(name)) write(storage, name, value);
  }
}

/** Removes session keys from local storage for tenants whose sessions end with the browser. */
export function keepKeysOutOfLocalStorage() {
  if (isNative() || supportsLocalStorage()) return;
  try {
    for (const name of SESSION_KEYS) window.localStorage.removeItem(name);
  } catch {
    // Without access to the storage, it holds no keys.
  }
}

/**
 * Marks a session as ended. If the page can't remove its cookie, the key would otherwise return with each page load.
 */
export function buryKey(sessionKey: string) {
  if (supportsSessionStorage()) write(window.sessionStorage, DEAD_KEY, sessionKey);
}

/** Called when the server has ended the session, so that the sign-in page can say so. */
export function noteEndedSession() {
  if (supportsSessionStorage()) write(window.sessionStorage, ENDED, 'yes');
}

/** Whether the server ended the last session. Clears the flag. */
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

/** Caches the request headers until the stored values change. */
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
