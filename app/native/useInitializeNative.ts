import { openLinkWhileSignedIn } from 'app/_helpers/auth/useHandleOpenUrl';
import { clearMainDomain } from 'app/_helpers/auth/utils';
import { useEffect } from 'react';
import { useHandleBackButton } from './useHandleBackButton';
import { useOnlineOfflineHandler } from './useOnlineOfflineHandler';
import { usePlainLinks } from './usePlainLinks';
import { useShellEvent } from './useShellEvent';

const HIDE_SPLASHSCREEN_TIMEOUT = 30_000;

const hideSplashScreen = () => window.hybridShell?.splashScreen?.hide();

function scrollToFocus() {
  if (document.activeElement !== document.body)
    document.activeElement?.scrollIntoView({ behavior: 'smooth', block: 'nearest' });
}

/** Connects the app to the phone's shell when its first screen renders. */
export function useInitializeNative() {
  useShellEvent('finishedMainAppInit', hideSplashScreen);
  useShellEvent('native.keyboardshow', scrollToFocus, window);
  useShellEvent('logout', clearMainDomain);
  // Hides the splash screen after a while in any case, so that an error on the first screen becomes visible.
  useEffect(() => {
    window.setTimeout(hideSplashScreen, HIDE_SPLASHSCREEN_TIMEOUT);
  }, []);
  // The sign-in page has its own handler.
  useEffect(() => {
    window.handleOpenURL ??= openLinkWhileSignedIn;
  }, []);
  useHandleBackButton();
  usePlainLinks();
  useOnlineOfflineHandler();
}
