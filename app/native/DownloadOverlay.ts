import { ModalType, useModal } from 'app/_components/Modals';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { getPhonePlatform } from 'app/_helpers/phonePlatform';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { useEffect } from 'react';
import { isNative } from './isNative';

// For the page and not for the component, which is drawn anew when a member signs in.
let hasOpened = false;

/** Invites members in a phone's browser to the phone app, once for each page load until they have dismissed it. */
export function DownloadOverlay() {
  const { openModal } = useModal();
  const [isDismissed] = useLocalStorage(LocalStorageKey.downloadOverlayDismissed, 0);
  const { mobile_versions } = useAppSettings();

  const platform = getPhonePlatform();
  const hasApp = Object.keys(mobile_versions ?? {}).length > 0;
  const isWanted =
    platform &&
    hasApp &&
    !isDismissed &&
    !isNative() &&
    !mobile_versions?.hide_mobile_overlay?.includes(platform);

  useEffect(() => {
    if (!isWanted || hasOpened) return;
    hasOpened = true;
    openModal(ModalType.downloadOverlay, { fullScreen: true });
  }, [isWanted, openModal]);
  return null;
}
