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
 * An older release of the phone app stored the server and the keys as JSON. They have to be right before the first
 * request: the server refuses a key in quotation marks, and the member would be signed out.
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
  // First, or a full storage would have no room for the other.
  localStorage.removeItem('zelMainUrl');
  if (!localStorage.getItem('main_domain')) localStorage.setItem('main_domain', `https://${server}`);
}
