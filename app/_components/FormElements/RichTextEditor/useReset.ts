import { useEffect, useRef } from 'react';

/** Clears the text whenever `reset` changes to something true. */
export function useReset(reset: boolean | number, clear: () => void) {
  const handled = useRef(reset);
  useEffect(() => {
    if (reset && reset !== handled.current) clear();
    handled.current = reset;
  }, [reset, clear]);
}
