import Bowser from 'bowser';

export interface BrowserInfo {
  screen: string;
  browser: string;
  browserVersion: string;
  mobile: boolean;
  os: string;
  osVersion: string;
  cookies: boolean;
}

declare global {
  interface Window {
    browserInfo?: BrowserInfo;
  }
}

/** Publishes browser details for legacy code and external scripts. */
export function publishBrowserInfo() {
  const { browser, os, platform } = Bowser.parse(window.navigator.userAgent);
  const { width, height } = window.screen;
  window.browserInfo = {
    screen: width ? `${width} x ${height}` : '',
    browser: browser.name ?? '',
    browserVersion: browser.version ?? '',
    mobile: platform.type === 'mobile' || platform.type === 'tablet',
    // Legacy code expects the former name of macOS.
    os: os.name === 'macOS' ? 'Mac OS X' : (os.name ?? ''),
    osVersion: os.version ?? '',
    cookies: window.navigator.cookieEnabled,
  };
}
