import { useCallback, useRef, useState } from 'react';

/**
 * State whose changes count at once, not only with the next render: each starts from what the last one left, and `read`
 * answers the newest.
 */
export function useNewestState<State>(initial: () => State) {
  const [state, setState] = useState(initial);
  const newest = useRef(state);
  const change = useCallback((edit: (held: State) => State) => {
    newest.current = edit(newest.current);
    setState(newest.current);
  }, []);
  const read = useCallback(() => newest.current, []);
  return { state, change, read };
}
