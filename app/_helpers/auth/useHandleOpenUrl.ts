import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';
import { isTrustedAddress } from './isTrustedAddress';
import { appendParamToUrl, getCookie, setCookie, setMainDomain } from './utils';

/** Hears how a single sign-on outside the app ended. */
export interface SignOnReport {
  setWait: (wait: boolean) => void;
  setResponse: (response: { success: true }) => void;
  setError: (error: Error) => void;
}

/** The scheme of the addresses that the phone opens with this app. */
export function appScheme() {
  return (window.hybridShell?.buildInfo?.packageId ?? '').replaceAll('.', '');
}

/**
 * Takes the keys that a single sign-on in the phone's browser hands back through the app's URL scheme. Any page can
 * open such an address, so once somebody is signed in the keys and the server in it count for nothing.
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

/** Nobody signs on any more, but a page outside the app may wait for the member's key. */
export const openLinkWhileSignedIn = (url: string) => void window.setTimeout(() => readLink(url), 10);

function readLink(url: string, report?: SignOnReport) {
  if (!url.startsWith(`${appScheme()}:`)) return;
  const link = new URLSearchParams(url.slice(url.indexOf('?')));
  const hasKeys = report && (link.get('session_key') || link.get('shared_key'));
  const [sessionKey, sharedKey, mainDomain] = hasKeys
    ? [link.get('session_key'), link.get('shared_key'), link.get('zelMainUrl')]
    : [getCookie('session_key'), getCookie('shared_key'), getCookie('main_domain')];

  const redirect = link.get('tmpSsoRedirect');
  if (redirect && isTrustedAddress(redirect)) {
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
