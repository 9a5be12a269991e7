/*
 * Opens the provider's sign-on page in a window of the phone app and waits for the session keys.
 * After each page load, a script inside the window looks for both keys and posts them to the app,
 * which stores them as cookies, closes the window and reports success.
 */
import { getCookie, setCookie } from 'app/_helpers/auth';
import type { SignOnReport } from 'app/_helpers/auth/useHandleOpenUrl';
import { zelto } from 'app/_helpers/zelto';

const EXTERNAL_BLANK_OPTIONS = {
  suppressesIncrementalRendering: 'yes',
  hidenavigationbuttons: 'yes',
  toolbar: 'yes',
  enableViewportScale: 'yes',
  clearcache: 'yes',
  clearsessioncache: 'yes',
  hardwareback: 'no',
  location: 'yes',
  usewkwebview: 'yes',
  presentationstyle: 'formsheet',
};

/**
 * Joined into the form that the window plugin expects, such as "toolbar=yes,location=yes".
 */
const blankOptionsString = Object.entries(EXTERNAL_BLANK_OPTIONS)
  .map((option) => option.join('='))
  .join(',');

/** Runs in every page of the window. Only the server's own pages have the global object. */
const checkIfLoggedInScriptText = `
  if (window.webkit && window.webkit.messageHandlers && window.ZELTO) {
    var sharedKey = window.ZELTO.getCookie('shared_key');
    var sessionKey = window.ZELTO.getCookie('session_key');
    if (sharedKey && sessionKey) {
      window.webkit.messageHandlers.inAppBrowser.postMessage(JSON.stringify({ sharedKey, sessionKey }));
    }
  }
`;

const CLOSED_ERROR = new Error('External sign-in page failed. Please contact your authentication provider.');

/** Starts a single sign-on in a window inside the phone app, which returns the keys once it has both. */
export function openInAppSSOWindow({
  ssoAuthNativeUrl,
  setResponse,
  setWait,
  setError,
}: SignOnReport & { ssoAuthNativeUrl: string }) {
  const signOnWindow = window.hybridShell?.inAppBrowser?.open(ssoAuthNativeUrl, '_blank', blankOptionsString);
  // Also reached in a plain browser, where there is no shell to open the window.
  if (!signOnWindow) throw CLOSED_ERROR;
  zelto().ssoWindowRef = signOnWindow;
  // A sign-on passes through several pages, so the check has to run again after each load.
  signOnWindow.addEventListener('loadstop', () =>
    signOnWindow.executeScript({ code: checkIfLoggedInScriptText }),
  );
  signOnWindow.addEventListener('message', ({ data }) => {
    const { sessionKey, sharedKey } = data as { sessionKey?: string; sharedKey?: string };
    if (!sessionKey || !sharedKey) return;
    // Both cookies are stored before the window closes, because the exit handler takes a missing
    // session key for a failed sign-on.
    setCookie('session_key', sessionKey);
    setCookie('shared_key', sharedKey);
    signOnWindow.close();
    delete zelto().ssoWindowRef;
    setResponse({ success: true });
    setWait(false);
  });
  signOnWindow.addEventListener('exit', () => {
    // Closing the window after a success leads here, too, so only an exit without a key is an
    // error.
    if (!getCookie('session_key')) setError(CLOSED_ERROR);
  });
}
