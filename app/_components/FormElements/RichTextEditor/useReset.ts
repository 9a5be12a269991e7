import { useLayoutEffect, useRef } from 'react';

/**
 * Clears the text whenever `reset` changes to a truthy value. Synchronous, since the editing library may take over
 * the text next.
 */
export function useReset(reset: boolean | number, clear: () => void) {
  const handled = useRef(reset);
  useLayoutEffect(() => {
    if (reset && reset !== handled.current) clear();
    handled.current = reset;
  }, [reset, clear]);
}
