import { isNative } from 'app/native/isNative';
import { openExternalLink } from 'app/native/openExternalLink';
import { isDesktopApp } from './auth/utils';
import { isSafeUrl } from './isSafeUrl';

/** Downloads a file in the way that the platform supports. */
export function downloadFile(url: string) {
  if (!isSafeUrl(url)) return;
  if (isDesktopApp()) window.desktopShell?.send('download-btn', { url });
  else if (isNative()) window.hybridShell?.inAppBrowser?.open(url, '_system', 'location=yes');
  else openExternalLink(url);
}
