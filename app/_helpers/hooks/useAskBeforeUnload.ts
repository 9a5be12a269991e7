import { isLoggedIn } from 'app/_helpers/auth';
import { useLayoutEffect } from 'react';
import { useLatest } from './useLatest';

/**
 * Makes the browser ask before the page closes or reloads while unsaved input would be lost. `isNeeded` is checked only
 * then.
 */
export function useAskBeforeUnload(isActive: boolean, isNeeded = () => true) {
  const latest = useLatest(isNeeded);
  // A layout effect, so that a component that unmounts stops asking before a reload that follows at once.
  useLayoutEffect(() => {
    if (!isActive) return;
    // Without a session there is nothing left to save.
    const ask = (event: BeforeUnloadEvent) => isLoggedIn() && latest.current() && event.preventDefault();
    window.addEventListener('beforeunload', ask);
    return () => window.removeEventListener('beforeunload', ask);
  }, [isActive, latest]);
}
