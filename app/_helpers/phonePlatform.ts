/** The mobile operating system of the browser, or undefined on a computer. */
export function getPhonePlatform(): 'android' | 'ios' | undefined {
  const { userAgent, maxTouchPoints } = window.navigator;
  if (/android/i.test(userAgent)) return 'android';
  // iPads identify as Macs, but Macs have no touch screen.
  const isApple = /iphone|ipad|ipod/i.test(userAgent) || (/macintosh/i.test(userAgent) && maxTouchPoints > 1);
  return isApple ? 'ios' : undefined;
}

export function getDevice() {
  const platform = getPhonePlatform();
  if (!platform) return 'DESKTOP';
  const isPhone = platform === 'ios' ? /iphone|ipod/i : /mobile/i;
  return isPhone.test(window.navigator.userAgent) ? 'MOBILE' : 'TABLET';
}
