import type { HybridShell, PushNotificationData } from '../app/native/shell';
import { mediaCapture } from './camera';
import { fileOpener, fileSystem, fileTransfer } from './files';
import { makeInAppBrowser } from './inAppBrowser';
import { showPanel } from './panel';
import { makePush } from './push';
import { splashScreen } from './splashScreen';

/** Phone events that the panel and tests can trigger. */
export interface PhoneStandIn {
  pressBack: () => void;
  goOffline: () => void;
  goOnline: () => void;
  /** The app returns to the foreground. */
  resume: () => void;
  pushNotice: (notice: PushNotificationData) => void;
  openURL: (url: string) => void;
  /** The calls from the app to the shell, newest last. */
  calls: string[];
}

declare global {
  interface Window {
    phoneStandIn?: PhoneStandIn;
  }
}

/**
 * Simulates the phone's shell in a browser. The URL can set the package id: `?shell=android&package=com.taluvren.all`
 * is an app whose members choose their server first.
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
  // All scripts of the page have run by then, so the app is listening.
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
