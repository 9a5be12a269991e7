import { preloadable } from 'app/_helpers/preloadable';
import {
  findBlocker,
  type LeaveBlocker,
  useHasBlocker,
  WITHOUT_PROMPT,
} from 'app/_helpers/router/leaveBlockers';
import { isNative } from 'app/native/isNative';
import { DeferredPart } from 'app/navigation/DeferredPart';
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

/** The router allows a single blocker, so this one serves every component that asks before leaving. */
export function UserConfirmation() {
  // An active blocker makes the router warn about each history entry that it didn't create, so it is mounted only
  // when needed.
  return useHasBlocker() ? <Guard /> : null;
}

/** If the member stays, the URL is restored, even after the browser's Back. */
function Guard() {
  const activeBlocker = useRef<LeaveBlocker>(undefined);
  const blocker = useBlockerAtOnce(({ currentLocation, nextLocation, historyAction }) => {
    // A history entry keeps the state that it was opened with, so Back to it still has to ask.
    if (nextLocation.state === WITHOUT_PROMPT && historyAction !== 'POP') return false;
    // On the phone, the back button asks by itself, so each step back comes from the app.
    activeBlocker.current = findBlocker(historyAction === 'POP' && !isNative(), nextLocation.pathname);
    const isSamePage = currentLocation.pathname === nextLocation.pathname;
    return Boolean(activeBlocker.current?.close) || (activeBlocker.current !== undefined && !isSamePage);
  });
  if (blocker.state !== 'blocked' || !activeBlocker.current) return null;
  const { message, close } = activeBlocker.current;
  if (close) return <ClosedInstead close={close} stay={() => blocker.reset()} />;
  if (message === DELAY_MESSAGE) return <DelayedRedirect onConfirm={() => blocker.proceed()} />;
  return (
    <DeferredPart isOpen>
      <LeavingQuestion message={message} leave={() => blocker.proceed()} stay={() => blocker.reset()} />
    </DeferredPart>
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

/** The router's own `useBlocker` takes effect two renders later. Going back right after typing would lose the text. */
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
