/*
 * Shows a permanent notice on the shell's "offline" event and closes it on "online". A ref carries
 * the notice's close function from one event to the other.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faSignal } from '@fortawesome/free-solid-svg-icons/faSignal';
import { ModalType, useModal } from 'app/_components/Modals';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useRef } from 'react';
import { useShellEvent } from './useShellEvent';

const [width, height, , , bars] = faSignal.icon;
/**
 * A diagonal band across the icon: at 640 by 512, its corners are (20, 0), (640, 472), (620, 512)
 * and (0, 40).
 */
const stroke = `M20 0 L${width} ${height - 40} L${width - 20} ${height} L0 40 Z`;

const crossedOutSignal: IconDefinition = {
  ...faSignal,
  icon: [width, height, [], '', [...[bars].flat(), stroke]],
};

/** Covers the phone app with a notice while it is offline. */
export function useOnlineOfflineHandler() {
  const { openModal } = useModal();
  const message = useTranslate({ id: 'offline_message' });
  const closeNotice = useRef<() => void>(undefined);
  useShellEvent('offline', () => {
    // A second "offline" event replaces the notice instead of stacking another one on it.
    closeNotice.current?.();
    closeNotice.current = openModal(
      ModalType.information,
      { permanent: true },
      { paragraphs: [message], hideShowButton: true, leftIcon: crossedOutSignal },
    );
  });
  useShellEvent('online', () => closeNotice.current?.());
}
