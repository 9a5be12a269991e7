import { preloadable } from 'app/_helpers/preloadable';
import { findHold, type Hold, UNASKED, useIsHeld } from 'app/_helpers/router/leavingPrompts';
import { isNative } from 'app/native/isNative';
import { LatePart } from 'app/navigation/LatePart';
import { useContext, useEffect, useId, useLayoutEffect, useRef } from 'react';
import {
  type BlockerFunction,
  IDLE_BLOCKER,
  UNSAFE_DataRouterContext as RouterContext,
  UNSAFE_DataRouterStateContext as RouterStateContext,
} from 'react-router';
import { DELAY_MESSAGE } from './RouteDelayedRedirect';

const DEFAULT_TIMEOUT = 200;

const LeavingQuestion = preloadable(() => import('./LeavingQuestion'));

/** Answers the router, which takes only one that holds it, for all that stands in the way out of a page. */
export function UserConfirmation() {
  // Held without a reason, the router complains about every address that it hasn't made itself.
  return useIsHeld() ? <Guard /> : null;
}

/** Staying puts the address back, also after the browser's own Back. */
function Guard() {
  const held = useRef<Hold>(undefined);
  const blocker = useBlockerAtOnce(({ currentLocation, nextLocation, historyAction }) => {
    // A history entry keeps the state that it was opened with, so Back to it still has to ask.
    if (nextLocation.state === UNASKED && historyAction !== 'POP') return false;
    // The phone's back button asks by itself, so there every step back is the app's own.
    held.current = findHold(historyAction === 'POP' && !isNative());
    const isSamePage = currentLocation.pathname === nextLocation.pathname;
    return Boolean(held.current?.close) || (held.current !== undefined && !isSamePage);
  });
  if (blocker.state !== 'blocked' || !held.current) return null;
  const { message, close } = held.current;
  if (close) return <ClosedInstead close={close} stay={() => blocker.reset()} />;
  if (message === DELAY_MESSAGE) return <DelayedRedirect onConfirm={() => blocker.proceed()} />;
  return (
    <LatePart isOpen>
      <LeavingQuestion message={message} leave={() => blocker.proceed()} stay={() => blocker.reset()} />
    </LatePart>
  );
}

function ClosedInstead({ close, stay }: { close: () => void; stay: () => void }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each Back
  useEffect(() => {
    stay();
    close();
  }, []);
  return null;
}

/** The router's own hook holds only two drawings later, and whoever goes back right after a word would lose it. */
function useBlockerAtOnce(shouldBlock: BlockerFunction) {
  const key = useId();
  const router = useContext(RouterContext)?.router;
  useLayoutEffect(() => {
    router?.getBlocker(key, shouldBlock);
  });
  useLayoutEffect(() => () => router?.deleteBlocker(key), [router, key]);
  return useContext(RouterStateContext)?.blockers.get(key) ?? IDLE_BLOCKER;
}

function DelayedRedirect({ onConfirm }: { onConfirm: () => void }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: one announcement and one delay for each way out
  useEffect(() => {
    window.postMessage('delayed-route-redirect', '*');
    const timer = window.setTimeout(onConfirm, DEFAULT_TIMEOUT);
    return () => window.clearTimeout(timer);
  }, []);
  return null;
}
