import { isSafeAddress } from 'app/_helpers/isSafeAddress';
import { isNative } from './isNative';

/** Opens a link outside the app: in the phone's own browser, or in a new tab. */
export function openExternalLink(url: string) {
  if (!isSafeAddress(url)) return;
  if (isNative()) window.hybridShell?.inAppBrowser?.open(url, '_system');
  else window.open(url, '_blank');
}
