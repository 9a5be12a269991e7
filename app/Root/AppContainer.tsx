import { ModalType, useModal } from 'app/_components/Modals';
import { preloadDialogs } from 'app/_components/Modals/ModalContext';
import { afterPaint } from 'app/_helpers/afterPaint';
import { signOutWithoutPrompt } from 'app/_helpers/auth/goToLogout';
import { useIdle } from 'app/_helpers/hooks/useIdle';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { useNotifyUserIsOnline } from 'app/graphql/hooks/user/mutations/useNotifyUserIsOnline';
import { isNative } from 'app/native/isNative';
import styled from 'app/theme/styled';
import { throttle } from 'es-toolkit';
import { type ReactNode, useEffect } from 'react';
import { flushSync } from 'react-dom';

const NOTIFY_USER_AT_TIMEOUT = 29 * 60_000;
const THROTTLE_TIMEOUT = 60_000;

const IDLE_OPTIONS = {
  timeToIdle: NOTIFY_USER_AT_TIMEOUT,
  // As long as the idle dialog counts down. On a phone it has no limit.
  timeToReturn: isNative() ? Infinity : 62_000,
  // Synchronous, because the click that woke the device would otherwise still reach the page.
  onLateReturn: () => flushSync(signOutWithoutPrompt),
};

/** Shared by the whole page, so that a remount doesn't send another ping. */
const pingAtMostOnceAMinute = throttle((ping: () => void) => ping(), THROTTLE_TIMEOUT);

/**
 * The container of the signed-in app. It reports the member's activity to the server, and asks an idle member whether
 * to stay signed in, if the tenant has enabled that.
 */
export function AppContainer({ children }: { children: ReactNode }) {
  const { auto_logout } = useAppSettings();
  const { openModal } = useModal();
  // Loaded early: the dialog opens half an hour later, when a deployment may have removed its files.
  useEffect(() => (auto_logout ? afterPaint(preloadDialogs) : undefined), [auto_logout]);
  const { idleSince } = useIdle(IDLE_OPTIONS, Boolean(auto_logout));
  useEffect(() => {
    // A phone sleeps whenever it is put away, and belongs to one member: there, the dialog waits for a response
    // without a countdown.
    if (idleSince) openModal(ModalType.autoLogout, {}, isNative() ? {} : { idleSince });
  }, [idleSince, openModal]);

  const { notifyUserIsOnline } = useNotifyUserIsOnline();
  // A failed ping is ignored, since another one follows.
  const ping = () => void notifyUserIsOnline().catch(() => undefined);
  // A pending ping would be rejected after signing out.
  useEffect(() => () => pingAtMostOnceAMinute.cancel(), []);

  return (
    <StyledAppContainer className="app-global-styles" onMouseMove={() => pingAtMostOnceAMinute(ping)}>
      {children}
    </StyledAppContainer>
  );
}

const StyledAppContainer = styled.div`
  position: relative;
  width: 100%;
  height: 100%;
  overflow: hidden;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
