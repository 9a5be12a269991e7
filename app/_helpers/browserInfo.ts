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

/** What older code and outside scripts know of the browser. */
export function publishBrowserInfo() {
  const { browser, os, platform } = Bowser.parse(window.navigator.userAgent);
  const { width, height } = window.screen;
  window.browserInfo = {
    screen: width ? `${width} x ${height}` : '',
    browser: browser.name ?? '',
    browserVersion: browser.version ?? '',
    mobile: platform.type === 'mobile' || platform.type === 'tablet',
    // Older code asks for the system by its earlier name.
    os: os.name === 'macOS' ? 'Mac OS X' : (os.name ?? ''),
    osVersion: os.version ?? '',
    cookies: window.navigator.cookieEnabled,
  };
}
