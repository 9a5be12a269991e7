/*
 * Draws a dialog with a store badge that opens the store page, a link into the app and a close
 * button. Its visibility is local state, so dismissing it doesn't change the legacy store that
 * selected it.
 */
import 'app/_css/client-main/download-native.css';
import { session } from 'app/_helpers/z/session';
import type { AppInvitation } from 'app/_reducers/modalReducer';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { STORE_BADGES } from 'app/native/storeBadges';
import { useState } from 'react';
import { createPortal } from 'react-dom';

/** Offers the phone app in a mobile browser until the member dismisses it. */
export default function DownloadNative({
  appLogo,
  appName,
  appstoreUrl,
  storeType,
  nativeLink,
}: Partial<AppInvitation>) {
  // After a dismissal the component renders nothing until it is mounted anew.
  const [open, setOpen] = useState(true);
  if (!open) return null;
  // Any other store type, and a missing one, gets the Google Play badge.
  const isApple = storeType === 'IOS';
  const dismiss = () => {
    // The local state is lost on unmount, so the dismissal is also noted in the session store.
    session.tempStore('downloadOverlayDismissed', 'true');
    setOpen(false);
  };
  return createPortal(
    <div id="fullScreenDownload" role="dialog" aria-label={appName}>
      <img className="dlNativeImg" src={appLogo} alt={appName} />
      <p>{appName}</p>
      <button type="button" onClick={() => window.open(appstoreUrl, '_system')}>
        <img
          src={isApple ? STORE_BADGES.apple : STORE_BADGES.google}
          alt={isApple ? 'Get it on Apple App Store' : 'Get it on Google Play'}
        />
      </button>
      <a id="gotoApp" href={nativeLink}>
        <Translate id="launch_app" />
        <small>
          <Translate id="launch_subtitle" />
        </small>
      </a>
      <button type="button" id="runInBrowser" aria-label="Close" onClick={dismiss}>
        ×
      </button>
    </div>,
    document.getElementById('modals') ?? document.body,
  );
}
