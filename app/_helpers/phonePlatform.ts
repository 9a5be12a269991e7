import bowser from 'bowser';

/** Which phone's or tablet's browser shows the page; nothing elsewhere. */
export function getPhonePlatform(): 'android' | 'ios' | undefined {
  const system = bowser.getParser(window.navigator.userAgent).getOSName(true);
  return system === 'ios' || system === 'android' ? system : undefined;
}
