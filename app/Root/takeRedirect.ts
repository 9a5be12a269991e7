import {
  appendParamToUrl,
  clearCookies,
  getCookie,
  getSessionKey,
  getSharedKey,
  isLoggedIn,
} from 'app/_helpers/auth';
import { isTrustedUrl } from 'app/_helpers/auth/isTrustedUrl';
import { isSafeUrl } from 'app/_helpers/isSafeUrl';

/** The server sets these cookies for a sign-on that another page has requested. */
const WITH_KEYS = 'tmp-oauth2-redirect';
const WITHOUT_KEYS = 'tmp-oauth2-redirect-wo-keys';

function take(name: string) {
  const url = getCookie(name);
  if (url !== false) clearCookies([name]);
  return url || undefined;
}

/** The URL to go to after sign-in, if any. Clears the stored URL. */
export function takeRedirect() {
  const withKeys = isLoggedIn() ? take(WITH_KEYS) : undefined;
  const withoutKeys = take(WITHOUT_KEYS);
  if (withoutKeys && isSafeUrl(withoutKeys)) return withoutKeys;
  if (!withKeys || !isTrustedUrl(withKeys)) return undefined;
  return appendParamToUrl(withKeys, {
    shared_key: String(getSharedKey()),
    session_key: String(getSessionKey()),
  });
}
