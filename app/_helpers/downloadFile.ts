import { isNative } from 'app/native/isNative';
import { openExternalLink } from 'app/native/openExternalLink';
import { isDesktopApp } from './auth/utils';
import { isSafeAddress } from './isSafeAddress';

/** Hands a file's address to whatever can download it here. */
export function downloadFile(url: string) {
  if (!isSafeAddress(url)) return;
  if (isDesktopApp()) window.desktopShell?.send('download-btn', { url });
  else if (isNative()) window.hybridShell?.inAppBrowser?.open(url, '_system', 'location=yes');
  else openExternalLink(url);
}
