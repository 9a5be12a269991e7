import { useEffect, useRef } from 'react';
import { useLocation, useNavigationType } from 'react-router';

/** Closes a dialog when a link in it navigates to another page, which the dialog would cover. */
export function useOtherPage(close: () => void) {
  const { pathname, search } = useLocation();
  const isReplaced = useNavigationType() === 'REPLACE';
  const path = pathname + search;
  const openedOver = useRef(path);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each page
  useEffect(() => {
    // The current page may still change its own URL.
    if (isReplaced) openedOver.current = path;
    else if (path !== openedOver.current) close();
  }, [path]);
}
