import { ModalType, useModal } from 'app/_components/Modals';
import { preloadDialogs } from 'app/_components/Modals/ModalContext';
import { afterPaint } from 'app/_helpers/afterPaint';
import { signOutUnasked } from 'app/_helpers/auth/goToLogout';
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
  // As long as the question stays open, which on a phone has no limit.
  timeToReturn: isNative() ? Infinity : 62_000,
  // Synchronous, because the click that woke the device would otherwise still reach the page.
  onLateReturn: () => flushSync(signOutUnasked),
};

/** One throttle for the whole page, so that a frame that is drawn anew doesn't ping again. */
const pingAtMostOnceAMinute = throttle((ping: () => void) => ping(), THROTTLE_TIMEOUT);

/**
 * The room of the signed-in screens. It tells the server that the member is active, and asks an idle member to stay
 * where the tenant signs idle members out.
 */
export function AppContainer({ children }: { children: ReactNode }) {
  const { auto_logout } = useAppSettings();
  const { openModal } = useModal();
  // The question comes after half an hour, in which a new version may have taken the place of this one.
  useEffect(() => (auto_logout ? afterPaint(preloadDialogs) : undefined), [auto_logout]);
  const { idleSince } = useIdle(IDLE_OPTIONS, Boolean(auto_logout));
  useEffect(() => {
    // A phone sleeps each time that it is put away, and is its member's own: there the question always waits for an answer.
    if (idleSince) openModal(ModalType.autoLogout, {}, isNative() ? {} : { idleSince });
  }, [idleSince, openModal]);

  const { notifyUserIsOnline } = useNotifyUserIsOnline();
  // A lost ping says nothing to the member; the next one follows.
  const ping = () => void notifyUserIsOnline().catch(() => undefined);
  // One that still waits when the member signs out would be refused.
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
