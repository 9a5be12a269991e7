import { ModalType, useModal } from 'app/_components/Modals';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { getPhonePlatform } from 'app/_helpers/phonePlatform';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { useEffect } from 'react';
import { isNative } from './isNative';

// Outside the component, which mounts again when a member signs in.
let hasOpened = false;

/** Offers the phone app in a mobile browser, once per page load, until the member dismisses the dialog. */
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
