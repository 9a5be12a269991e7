import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';
import { isTrustedUrl } from './isTrustedUrl';
import { appendParamToUrl, getCookie, setCookie, setMainDomain } from './utils';

/** Callbacks for the result of a single sign-on outside the app. */
export interface SignOnReport {
  setWait: (wait: boolean) => void;
  setResponse: (response: { success: true }) => void;
  setError: (error: Error) => void;
}

/** The URL scheme that the phone opens with this app. */
export function appScheme() {
  return (window.hybridShell?.buildInfo?.packageId ?? '').replaceAll('.', '');
}

/**
 * Reads the session keys that a single sign-on in the phone's browser returns through the app's URL scheme. Any page
 * can open such a URL, so its keys and server are ignored once a member is signed in.
 */
export function useHandleOpenURL(report: SignOnReport) {
  const latest = useLatest(report);
  useEffect(() => {
    window.handleOpenURL = (url) => void window.setTimeout(() => readLink(url, latest.current), 10);
    return () => {
      window.handleOpenURL = openLinkWhileSignedIn;
    };
  }, [latest]);
}

/** The member is signed in already, but a page outside the app may be waiting for the key. */
export const openLinkWhileSignedIn = (url: string) => void window.setTimeout(() => readLink(url), 10);

function readLink(url: string, report?: SignOnReport) {
  if (!url.startsWith(`${appScheme()}:`)) return;
  const link = new URLSearchParams(url.slice(url.indexOf('?')));
  const hasKeys = report && (link.get('session_key') || link.get('shared_key'));
  const [sessionKey, sharedKey, mainDomain] = hasKeys
    ? [link.get('session_key'), link.get('shared_key'), link.get('zelMainUrl')]
    : [getCookie('session_key'), getCookie('shared_key'), getCookie('main_domain')];

  const redirect = link.get('tmpSsoRedirect');
  if (redirect && isTrustedUrl(redirect)) {
    if (sharedKey) window.setTimeout(() => openWithKey(redirect, sharedKey), 10);
    else setCookie('tmp-sso-redirect', redirect);
  }
  if (!report) return;
  const errorMessage = link.get('error_msg');
  if (sessionKey && sharedKey && mainDomain) {
    setCookie('session_key', sessionKey);
    setCookie('shared_key', sharedKey);
    void setMainDomain(mainDomain);
    report.setWait(false);
    report.setResponse({ success: true });
  } else if (errorMessage) {
    report.setError(new Error(errorMessage));
  }
}

function openWithKey(page: string, sharedKey: string) {
  window.hybridShell?.inAppBrowser?.open(appendParamToUrl(page, { shared_key: sharedKey }), '_system');
}
