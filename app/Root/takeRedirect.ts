import {
  appendParamToUrl,
  clearCookies,
  getCookie,
  getSessionKey,
  getSharedKey,
  isLoggedIn,
} from 'app/_helpers/auth';
import { isTrustedAddress } from 'app/_helpers/auth/isTrustedAddress';
import { isSafeAddress } from 'app/_helpers/isSafeAddress';

/** The server sets these cookies for a sign-on that another page has requested. */
const WITH_KEYS = 'tmp-oauth2-redirect';
const WITHOUT_KEYS = 'tmp-oauth2-redirect-wo-keys';

function take(name: string) {
  const address = getCookie(name);
  if (address !== false) clearCookies([name]);
  return address || undefined;
}

/** The URL to go to after sign-in, if any. Clears the stored URL. */
export function takeRedirect() {
  const withKeys = isLoggedIn() ? take(WITH_KEYS) : undefined;
  const withoutKeys = take(WITHOUT_KEYS);
  if (withoutKeys && isSafeAddress(withoutKeys)) return withoutKeys;
  if (!withKeys || !isTrustedAddress(withKeys)) return undefined;
  return appendParamToUrl(withKeys, {
    shared_key: String(getSharedKey()),
    session_key: String(getSessionKey()),
  });
}
