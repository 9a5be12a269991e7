import {
  isDesktopApp,
  isGenericNativeApp as isGenericApp,
  LOCAL_DEV_MAIN_DOMAIN,
} from 'app/_helpers/auth/mainDomain';
import { getDevice } from 'app/_helpers/phonePlatform';
import { isNative } from 'app/native/isNative';

const SYSTEMS: Partial<Record<string, string>> = { iOS: 'IOS', Android: 'ANDROID', 'Mac OS X': 'OSX' };
/** Where to download the desktop app. */
const STORES = {
  mac: 'macappstore://apps.example/taluvren?ls=1&mt=12',
  windows: 'ms-windows-store://pdp/?ProductId=taluvren',
};

const packageId = () => window.hybridShell?.buildInfo?.packageId;

/** Facts about the browser and the shell for legacy code, computed when the first legacy screen opens. */
export const environment = () => {
  const { userAgent } = window.navigator;
  const systemType = SYSTEMS[window.browserInfo?.os ?? ''] ?? 'WINDOWS';
  return {
    MOBILE: 'MOBILE',
    TABLET: 'TABLET',
    DESKTOP: 'DESKTOP',
    ANDROID: 'ANDROID',
    IOS: 'IOS',
    OSX: 'OSX',
    WINDOWS: 'WINDOWS',
    _blankArr: [],
    _blankObj: {},
    isNative: isNative(),
    isIE: userAgent.includes('Trident'),
    isIE9: userAgent.includes('MSIE 9'),
    isFirefox: userAgent.includes('Firefox'),
    isChrome: userAgent.includes('Chrome'),
    /** The target of links that leave the app. */
    blank: isNative() ? '_system' : '_blank',
    systemType,
    device: getDevice(),
    isDesktopApp,
    isGenericNativeApp: () => isGenericApp() || packageId() === 'com.taluvren.testnoti',
    isBrandedNativeApp: () =>
      packageId() !== undefined && !isGenericApp() && packageId() !== 'com.taluvren.testnoti',
    isLocalDev: () => new URL(LOCAL_DEV_MAIN_DOMAIN).hostname === window.location.hostname,
    getDesktopAppLink: () => STORES[systemType === 'OSX' ? 'mac' : 'windows'],
  };
};
