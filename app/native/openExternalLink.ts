import { isSafeAddress } from 'app/_helpers/isSafeAddress';
import { isNative } from './isNative';

interface ExternalLinkOptions {
  /** For plug-ins, which talk to the app. Any other page could use it to lead the app's tab elsewhere. */
  keepsOpener?: boolean;
}

/** Opens a link outside the app: in the phone's own browser, or in a new tab. */
export function openExternalLink(url: string, { keepsOpener = false }: ExternalLinkOptions = {}) {
  if (!isSafeAddress(url)) return;
  if (isNative()) window.hybridShell?.inAppBrowser?.open(url, '_system');
  else window.open(url, '_blank', keepsOpener ? undefined : 'noopener');
}
