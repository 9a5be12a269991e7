import { useEffect, useRef } from 'react';
import { useLocation, useNavigationType } from 'react-router';

/** What leads to another page, as a link in the dialog, closes the dialog, which would cover that page. */
export function useOtherPage(close: () => void) {
  const { pathname, search } = useLocation();
  const isReplaced = useNavigationType() === 'REPLACE';
  const address = pathname + search;
  const openedOver = useRef(address);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each page
  useEffect(() => {
    // A page may still complete its own address.
    if (isReplaced) openedOver.current = address;
    else if (address !== openedOver.current) close();
  }, [address]);
}
