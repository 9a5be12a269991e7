import { isLoggedIn } from 'app/_helpers/auth';
import { useLayoutEffect } from 'react';

/** Has the browser ask before the page is closed or loaded anew, while something on it would be lost. */
export function useAskBeforeUnload(isActive: boolean) {
  // What has left the screen asks no more, however soon the page is loaded anew.
  useLayoutEffect(() => {
    if (!isActive) return;
    // A session that has ended leaves the screen unasked.
    const ask = (event: BeforeUnloadEvent) => isLoggedIn() && event.preventDefault();
    window.addEventListener('beforeunload', ask);
    return () => window.removeEventListener('beforeunload', ask);
  }, [isActive]);
}
