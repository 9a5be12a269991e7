/*
 * Shows the app's logo, a store badge and a launch button, with the links taken from the app
 * settings. The phone's platform picks the Apple or the Android variant of the badge and of both
 * links. The close button appears only after a delay, and using it also records the dismissal in
 * local storage.
 */
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { Icon } from 'app/_components/Icon';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { getPhonePlatform } from 'app/_helpers/phonePlatform';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { STORE_BADGES } from 'app/native/storeBadges';
import { fadeIn } from 'app/theme/fadeIn';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T2, T4 } from 'app/theme/typography';
import { useEffect, useState } from 'react';

/**
 * In milliseconds, so the overlay can't be closed with its button for the first 5 seconds.
 */
const SHOW_CLOSE_BUTTON_TIMEOUT = 5000;

/**
 * Does nothing without a URL, so a link that is not set leaves its button without effect.
 */
const open = (url?: string) => url && window.open(url, '_system');

/** Offers the phone app in a mobile browser. */
export default function DownloadOverlayModalBody({ closeModal }: { closeModal: () => void }) {
  // The empty default lets the links below be read as undefined, instead of throwing, if the
  // settings have no `mobile_info`.
  const { app_logo, app_name, mobile_info = {} } = useAppSettings();
  const [, setDismissed] = useLocalStorage(LocalStorageKey.downloadOverlayDismissed, 0);
  const [isClosable, setClosable] = useState(false);
  // Every platform other than "ios" gets the Android badge and links.
  const isApple = getPhonePlatform() === 'ios';

  useEffect(() => {
    const timer = window.setTimeout(() => setClosable(true), SHOW_CLOSE_BUTTON_TIMEOUT);
    // Without this, the timer would still fire after the overlay has closed.
    return () => window.clearTimeout(timer);
  }, []);

  // Only the close button leads here, so opening the store or the app is not recorded as a
  // dismissal.
  const dismiss = () => {
    closeModal();
    setDismissed(1);
  };

  return (
    <StyledOverlay>
      <StyledLogo src={app_logo} alt={app_name ?? ''} />
      <StyledStoreButton
        type="button"
        onClick={() => open(isApple ? mobile_info.itunes_app_link : mobile_info.android_app_link)}
      >
        <img
          src={isApple ? STORE_BADGES.apple : STORE_BADGES.google}
          alt={isApple ? 'App Store' : 'Play Store'}
        />
      </StyledStoreButton>
      <StyledLaunchButton
        type="button"
        onClick={() => open(isApple ? mobile_info.apple_native_link : mobile_info.android_native_link)}
      >
        <T2>
          <Translate id="launch_app" />
        </T2>
        <T4>
          <Translate id="launch_subtitle" />
        </T4>
      </StyledLaunchButton>
      {isClosable && <StyledClose icon={faXmark} label="Close" onClick={dismiss} />}
    </StyledOverlay>
  );
}

/**
 * Scrolls if the content is taller than the screen. The padding at the bottom keeps the end of the
 * content clear of the close button.
 */
const StyledOverlay = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  box-sizing: border-box;
  height: 100%;
  padding-bottom: 4rem;
  overflow-y: auto;
  animation: ${fadeIn} 2000ms;
`;

/**
 * At 16px per rem, a phone 360px wide limits the logo to 360 - 64 = 296px instead of 512px.
 */
const StyledLogo = styled.img`
  width: 32rem;
  max-width: calc(100vw - 4rem);
  max-height: 40%;
  margin-top: 3rem;
  object-fit: contain;
`;

const StyledStoreButton = styled.button`
  width: 25rem;
  max-width: calc(100vw - 4rem);
  margin-top: 2rem;
  padding: 0;
  border: none;
  background: none;
  color: inherit;
  cursor: pointer;
  ${focusRing}
  img {
    display: block;
    width: 100%;
  }
`;

const StyledLaunchButton = styled.button`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 0.5rem;
  box-sizing: border-box;
  width: 25rem;
  max-width: calc(100vw - 4rem);
  margin-top: 3rem;
  padding: 1rem;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  background: none;
  color: inherit;
  cursor: pointer;
  ${focusRing}
`;

/**
 * Fixed, so that it stays in place while the overlay scrolls.
 */
const StyledClose = styled(Icon)`
  position: fixed;
  right: 1rem;
  bottom: 1rem;
  font-size: 2rem;
  animation: ${fadeIn} 2000ms;
`;
