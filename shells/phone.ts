import type { HybridShell, PushNotificationData } from '../app/native/shell';
import { mediaCapture } from './camera';
import { fileOpener, fileSystem, fileTransfer } from './files';
import { makeInAppBrowser } from './inAppBrowser';
import { showPanel } from './panel';
import { makePush } from './push';
import { splashScreen } from './splashScreen';

/** What happens to a phone, for the panel and for tests. */
export interface PhoneStandIn {
  pressBack: () => void;
  goOffline: () => void;
  goOnline: () => void;
  /** The app comes back to the front. */
  resume: () => void;
  pushNotice: (notice: PushNotificationData) => void;
  openURL: (url: string) => void;
  /** What the app has asked of the shell, newest last. */
  calls: string[];
}

declare global {
  interface Window {
    phoneStandIn?: PhoneStandIn;
  }
}

/**
 * Plays the phone's shell in an ordinary browser. The package id can be chosen in the page's address:
 * `?shell=android&package=com.taluvren.all` is an app whose members find their server first.
 */
export function startPhone(platform: 'Android' | 'iOS') {
  const calls: string[] = [];
  const panel = showPanel(`${platform} shell`);
  const log = (call: string) => {
    calls.push(call);
    panel.log(call);
  };
  const push = makePush(log);

  window.hybridShell = {
    buildInfo: {
      packageId: new URLSearchParams(window.location.search).get('package') ?? 'com.harbourpine.crew',
      version: '3.2.0',
      isDebug: true,
    },
    device: {
      uuid: `stand-in-${platform}`,
      platform,
      version: platform === 'iOS' ? '18' : '15',
      model: 'Stand-in',
    },
    splashScreen,
    statusBar: makeStatusBar(log, panel.colour),
    inAppBrowser: makeInAppBrowser(log),
    mediaCapture,
    fileTransfer,
    fileSystem,
    fileOpener,
    push: push.plugin,
    contentUpdate: {
      checkForUpdate: async () => null,
      getCurrentPackage: async () => ({ appVersion: '3.2.0', label: 'v7' }),
      sync: async () => log('update'),
    },
  };

  const fire = (event: string) => () => void document.dispatchEvent(new Event(event));
  const phone: PhoneStandIn = {
    pressBack: fire('backbutton'),
    goOffline: fire('offline'),
    goOnline: fire('online'),
    resume: fire('resume'),
    pushNotice: push.notify,
    openURL: (url) => window.handleOpenURL?.(url),
    calls,
  };
  window.phoneStandIn = phone;
  panel.offerPhone(phone);

  splashScreen.show();
  // Every script of the page has run by then, so the app is listening.
  document.addEventListener('DOMContentLoaded', fire('deviceready'));
  document.addEventListener('focusin', ({ target }) => {
    if (target instanceof HTMLElement && target.matches('input, textarea, [contenteditable]'))
      window.dispatchEvent(new Event('native.keyboardshow'));
  });
}

function makeStatusBar(
  log: (call: string) => void,
  colour: (background: string, text: string) => void,
): HybridShell['statusBar'] {
  let background = '#000000';
  let text = 'white';
  const paint = () => colour(background, text);
  return {
    setBackgroundColor: (hexColor) => {
      background = hexColor;
      log(`status bar ${hexColor}`);
      paint();
    },
    styleLightContent: () => {
      text = 'white';
      paint();
    },
    styleDefault: () => {
      text = 'black';
      paint();
    },
    overlaysWebView: () => undefined,
  };
}
