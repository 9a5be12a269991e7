import { isLoggedIn } from 'app/_helpers/auth';
import { useLayoutEffect } from 'react';

/** Makes the browser ask before the page closes or reloads while unsaved input would be lost. */
export function useAskBeforeUnload(isActive: boolean) {
  // A layout effect, so that a component that unmounts stops asking before a reload that follows at once.
  useLayoutEffect(() => {
    if (!isActive) return;
    // Without a session there is nothing left to save.
    const ask = (event: BeforeUnloadEvent) => isLoggedIn() && event.preventDefault();
    window.addEventListener('beforeunload', ask);
    return () => window.removeEventListener('beforeunload', ask);
  }, [isActive]);
}
