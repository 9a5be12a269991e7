/*
 * Builds a link into the phone app from the settings and several cookies, then dispatches an
 * action that opens the download modal. The store banner enters the page head before the checks
 * for a dismissed offer or a new password, so those suppress only the modal. The session
 * parameters join the link last, after these checks.
 */
import { appendParamToUrl, clearCookies, getCookie, getMainDomain, getSharedKey } from 'app/_helpers/auth';
import type { ModalsAction } from 'app/_reducers/modalReducer';
import type { AppSettings } from 'app/types/appSettings';
import { escape } from 'es-toolkit';
import { session } from './session';

type MobileSettings = NonNullable<AppSettings['mobile_info']> & { apple_store_banner?: string };

/** Offers the phone app to members in a mobile browser. The app continues with their session, on the same page. */
function handleNeedingDownloadOverlay(
  appLogo: string,
  appName: string,
  settings: MobileSettings,
  store: { dispatch: (action: ModalsAction) => unknown },
) {
  const isAndroid = window.z?.systemType === 'ANDROID';
  const signOnRedirect = getCookie('tmp-sso-redirect');
  const redirect = getCookie('tmp-redirect');
  // A single sign-on for a plug-in's page has to finish in the browser.
  if (getCookie('tmp-sso-plugin-redirect')) return;

  let nativeLink = (isAndroid ? settings.android_native_link : settings.apple_native_link) ?? '';
  let banner = settings.apple_store_banner ?? '';
  if (redirect) {
    nativeLink += redirect;
    // The replacer is a function so that "$" sequences in the path stay literal. The path is
    // escaped because the banner is inserted as HTML.
    banner = banner.replace('app-argument=/', () => `app-argument=${escape(redirect)}`);
  }
  // A value of one or two characters counts as no redirect. The cookie is cleared once its value
  // is in the link, so a later call doesn't add it again.
  if (signOnRedirect && signOnRedirect.length > 2) {
    nativeLink = appendParamToUrl(nativeLink, { tmpSsoRedirect: signOnRedirect });
    clearCookies(['tmp-sso-redirect']);
  }
  document.head.insertAdjacentHTML('afterbegin', banner);

  const sharedKey = getSharedKey();
  // A shared key outweighs the password token, and the modal may then still open.
  const isNewPassword = new URLSearchParams(window.location.search).has('pw_token') && !sharedKey;
  if (session.getFromTempStore('downloadOverlayDismissed') || isNewPassword) return;
  if (sharedKey) {
    nativeLink = appendParamToUrl(nativeLink, {
      zelMainUrl: getMainDomain() || '',
      shared_key: sharedKey,
      session_key: getCookie('session_key') || '',
    });
  }
  store.dispatch({
    type: 'OPEN_MODAL',
    modalType: 'DOWNLOAD_NATIVE',
    modalProps: {
      appLogo,
      appName,
      appstoreUrl: (isAndroid ? settings.android_app_link : settings.itunes_app_link) ?? '',
      storeType: isAndroid ? 'ANDROID' : 'IOS',
      nativeLink,
    },
  });
}

export const appInvitation = { handleNeedingDownloadOverlay };
