import { isSafeUrl } from 'app/_helpers/isSafeUrl';
import { isNative } from './isNative';

interface ExternalLinkOptions {
  /**
   * For plug-ins, which exchange messages with the app. Any other page could use the opener to navigate the app's
   * tab.
   */
  keepsOpener?: boolean;
}

/** Opens a link outside the app: in the phone's browser, or in a new tab. */
export function openExternalLink(url: string, { keepsOpener = false }: ExternalLinkOptions = {}) {
  if (!isSafeUrl(url)) return;
  if (isNative()) window.hybridShell?.inAppBrowser?.open(url, '_system');
  else window.open(url, '_blank', keepsOpener ? undefined : 'noopener');
}
