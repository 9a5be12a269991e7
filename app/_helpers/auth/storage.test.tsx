/*
 * Checks how session keys move between session storage, local storage and cookies, against the
 * real stores of the page. The tests write either through `setCookie`, which fills all layers, or
 * as the server does, with a bare cookie that `syncCookiesToLocalStorage` then copies. They share
 * these stores and the global app settings, so each test starts and ends with a reset.
 */
import { zelto } from 'app/_helpers/zelto';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  clearAllAuthCookies,
  getAuthHeaders,
  getCookie,
  getMainDomain,
  setCookie,
  syncCookiesToLocalStorage,
} from '.';
import { keepKeysOutOfLocalStorage } from './storage';

function forgetEverything() {
  clearAllAuthCookies();
  window.localStorage.clear();
  window.sessionStorage.clear();
  // With `prefer_session_storage` left at 1, local storage would stay closed to the tests that
  // follow.
  delete zelto().appSettings;
}
beforeEach(forgetEverything);
afterEach(forgetEverything);

/** Sets a cookie the way the server does. */
function serverSets(cookie: string) {
  // biome-ignore lint/suspicious/noDocumentCookie: the cookie store encodes, the server doesn't
  document.cookie = `${cookie}; path=/`;
}

// Only %, + and ; are encoded: "%41" is stored as "%2541", or it would be read back as "A". The =
// signs stay, since the reader splits off the name and joins the rest again.
test.each(['plain', 'a+b', '100%', 'a=b==', 'x;y', '%41'])('session key %s is read as stored', (key) => {
  setCookie('session_key', key);
  expect(getCookie('session_key')).toBe(key);
  // A new tab only has the cookie, and copies it into web storage when it starts.
  window.localStorage.clear();
  window.sessionStorage.clear();
  expect(getCookie('session_key')).toBe(key);
  syncCookiesToLocalStorage();
  expect(window.localStorage.getItem('session_key')).toBe(key);
});

test('requests carry both keys or none as soon as they are stored', () => {
  expect(getAuthHeaders()).toEqual({ zv: '4' });
  setCookie('session_key', 'one');
  // The first call cached its headers in session storage. `setCookie` drops them, so this result
  // is computed anew and has no key because the shared one is missing.
  expect(getAuthHeaders()).toEqual({ zv: '4' });
  setCookie('shared_key', 'two');
  expect(getAuthHeaders()).toEqual({ zv: '4', 'x-zelto-session-key': 'one', 'x-zelto-shared-key': 'two' });
  clearAllAuthCookies();
  expect(getAuthHeaders()).toEqual({ zv: '4' });
});

test("a cookie set by another page can't redirect the session keys", () => {
  serverSets('main_domain=https://elsewhere.example');
  // Malformed encoding: decoding throws, and the raw text is kept so that the other cookies are
  // still copied.
  serverSets('broken=%E0%A4%A');
  serverSets('session_key=one');
  syncCookiesToLocalStorage();
  expect({ ...window.localStorage }).toMatchObject({ broken: '%E0%A4%A', session_key: 'one' });
  expect(window.localStorage.getItem('main_domain')).toBeNull();
  // Not one of `SESSION_KEYS`, so the reset would leave this cookie behind.
  serverSets('broken=; max-age=0');
});

test('no key outlives the browser if the tenant wants sessions to end with it', () => {
  serverSets('session_key=one');
  syncCookiesToLocalStorage();
  // Set only after the copy, which would otherwise have skipped local storage.
  zelto().appSettings = { prefer_session_storage: 1 };
  keepKeysOutOfLocalStorage();
  expect(window.localStorage.getItem('session_key')).toBeNull();
  expect(getCookie('session_key')).toBe('one');
});

test.each(['localStorage', 'sessionStorage'] as const)(
  'the server domain and the session key are found if the browser blocks %s',
  (name) => {
    const forbidden = vi.spyOn(window, name, 'get').mockImplementation(() => {
      throw new DOMException('Access is denied', 'SecurityError');
    });
    setCookie('session_key', 'one');
    // The first call finds nothing stored and saves the origin in the storage that is left; the
    // second reads it from there.
    for (const _start of [1, 2]) expect(getMainDomain()).toBe(window.location.origin);
    expect(getCookie('session_key')).toBe('one');
    // Must come before the reset, which opens both storages without a catch.
    forbidden.mockRestore();
  },
);
