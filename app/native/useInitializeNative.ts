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

/** What the phone app does for its shell from its first screen on. */
export function useInitializeNative() {
  useShellEvent('finishedMainAppInit', hideSplashScreen);
  useShellEvent('native.keyboardshow', scrollToFocus, window);
  useShellEvent('logout', clearMainDomain);
  // Whatever keeps the first screen away must not stay hidden.
  useEffect(() => {
    window.setTimeout(hideSplashScreen, HIDE_SPLASHSCREEN_TIMEOUT);
  }, []);
  // The sign-in page has its own.
  useEffect(() => {
    window.handleOpenURL ??= openLinkWhileSignedIn;
  }, []);
  useHandleBackButton();
  usePlainLinks();
  useOnlineOfflineHandler();
}
