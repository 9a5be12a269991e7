import { supportsLocalStorage } from 'app/_helpers/auth/utils';
import { isNative } from './isNative';

function readJsonText(key: string) {
  try {
    const value: unknown = JSON.parse(window.localStorage.getItem(key) ?? '');
    return typeof value === 'string' ? value : undefined;
  } catch {
    return undefined;
  }
}

/**
 * An earlier version of the phone app stored the server and the keys as JSON. They are converted before the first
 * request: the server rejects a key in quotation marks, and the member would be signed out.
 */
export function checkAndFixZel2Storage() {
  if (!isNative() || !supportsLocalStorage()) return;
  const { localStorage } = window;
  for (const key of ['shared_key', 'session_key']) {
    const value = readJsonText(key);
    if (value !== undefined) localStorage.setItem(key, value);
  }
  const server = readJsonText('zelMainUrl');
  if (server === undefined) return;
  // Removed first, since a full storage has no room for both.
  localStorage.removeItem('zelMainUrl');
  if (!localStorage.getItem('main_domain')) localStorage.setItem('main_domain', `https://${server}`);
}
