import ConfirmActionModalBody from 'app/_components/Modals/modalBodies/ConfirmActionModalBody';
import { Modal } from 'app/_components/Modals/NewModal';
import { useEffect, useRef } from 'react';
import { useBlocker } from 'react-router';
import { prompts } from './prompts';
import { DELAY_MESSAGE } from './RouteDelayedRedirect';

const DEFAULT_TIMEOUT = 200;

/**
 * Answers the router, which takes only one that holds it, for all screens with a prompt. Staying puts the address
 * back, also after the browser's own Back.
 */
export function UserConfirmation() {
  const blocker = useBlocker(({ currentLocation, nextLocation }) => {
    const isSamePage = currentLocation.pathname === nextLocation.pathname;
    return !isSamePage && prompts.size > 0;
  });
  if (blocker.state !== 'blocked') return null;
  const message = [...prompts.values()].at(-1) ?? '';
  if (message === DELAY_MESSAGE) return <DelayedRedirect onConfirm={() => blocker.proceed()} />;
  return <Question message={message} leave={() => blocker.proceed()} stay={() => blocker.reset()} />;
}

interface QuestionProps {
  message: string;
  leave: () => void;
  stay: () => void;
}

function Question({ message, leave, stay }: QuestionProps) {
  const isLeaving = useRef(false);
  const confirm = () => {
    isLeaving.current = true;
    leave();
  };
  // The browser's Back comes late: the dialog closes before it, and must not take the answer back.
  const close = () => {
    if (!isLeaving.current) stay();
  };
  return (
    <Modal title="Unsaved Content" handleClose={close} depth={0}>
      <ConfirmActionModalBody message={message} confirmAction={confirm} closeModal={close} />
    </Modal>
  );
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
