import { ToastVariant } from 'app/_components/ToastNotifications';
import { isLoggedIn } from 'app/_helpers/auth';
import { useLoginToast } from 'app/_views/LoginView/useLoginToast';
import { type LoginResult, useLoginContext } from 'app/graphql/hooks/session/LoginContext';
import { useEffect, useEffectEvent } from 'react';

const WAIT_TIMEOUT = 180_000;
const DEFAULT_TIMEOUT_MESSAGE = 'Authentication has failed. Please sign in again.';
const DEFAULT_ROUTE = '/';

/** Milliseconds. The phone may still be storing the session keys when the app returns to the foreground. */
const RESUME_DELAY = 1000;

interface Outcome {
  loginResponse?: LoginResult | null;
  error?: { message: string } | null;
}

/** Opens the app after any kind of sign-in, and stops waiting for a single sign-on that has failed. */
export function useLoginOutcome({ loginResponse, error }: Outcome) {
  const { wait, setWait, savedRedirect, singleSignOn, enterApp } = useLoginContext();
  const showToast = useLoginToast();

  const result = loginResponse?.success ? loginResponse : singleSignOn;
  const finish = useEffectEvent((redirect?: string) =>
    enterApp((redirect === '/' ? savedRedirect : redirect) || DEFAULT_ROUTE),
  );
  useEffect(() => {
    if (result?.success) finish(result.redirect);
  }, [result]);

  const hasFailed = Boolean(error) || singleSignOn?.success === false;
  useEffect(() => {
    if (wait && hasFailed) setWait(false);
  }, [wait, hasFailed, setWait]);

  const giveUp = useEffectEvent(() => {
    showToast(DEFAULT_TIMEOUT_MESSAGE, ToastVariant.error);
    setWait(false);
  });
  useEffect(() => {
    if (!wait) return;
    const timer = window.setTimeout(giveUp, WAIT_TIMEOUT);
    return () => window.clearTimeout(timer);
  }, [wait]);

  const finishIfSignedIn = useEffectEvent(() => {
    if (isLoggedIn()) finish('/');
  });
  useEffect(() => {
    if (!wait) return;
    const reloadIfWaiting = () => void window.setTimeout(finishIfSignedIn, RESUME_DELAY);
    // With Back, the browser may restore this page from its cache while it waits for a sign-on that the member has
    // left.
    const stopWaiting = ({ persisted }: PageTransitionEvent) => {
      if (!persisted) return;
      setWait(false);
      finishIfSignedIn();
    };
    document.addEventListener('resume', reloadIfWaiting);
    window.addEventListener('pageshow', stopWaiting);
    return () => {
      document.removeEventListener('resume', reloadIfWaiting);
      window.removeEventListener('pageshow', stopWaiting);
    };
  }, [wait, setWait]);
}
