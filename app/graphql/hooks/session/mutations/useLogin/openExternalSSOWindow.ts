import { appScheme } from 'app/_helpers/auth/useHandleOpenUrl';

const EXTERNAL_SYSTEM_OPTIONS = {
  suppressesIncrementalRendering: 'yes',
  toolbar: 'no',
  EnableViewPortScale: 'yes',
  clearcache: 'yes',
  clearsessioncache: 'yes',
  hardwareback: 'no',
  location: 'no',
};

const systemOptionsString = Object.entries(EXTERNAL_SYSTEM_OPTIONS)
  .map((option) => option.join('='))
  .join(',');

/** Starts a single sign-on in the phone's browser, which returns the keys through the app's URL scheme. */
export function openExternalSSOWindow({ ssoAuthNativeUrl }: { ssoAuthNativeUrl: string }) {
  const url = `${ssoAuthNativeUrl}&tmpnativebackloadurl=${appScheme()}`;
  window.hybridShell?.inAppBrowser?.open(url, '_system', systemOptionsString);
}
