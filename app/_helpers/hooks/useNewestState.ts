import { useCallback, useRef, useState } from 'react';

/**
 * State that updates synchronously: each change starts from the previous one, and `read` returns the newest value
 * before the next render.
 */
export function useNewestState<State>(initial: () => State) {
  const [state, setState] = useState(initial);
  const newest = useRef(state);
  const change = useCallback((edit: (previous: State) => State) => {
    newest.current = edit(newest.current);
    setState(newest.current);
  }, []);
  const read = useCallback(() => newest.current, []);
  return { state, change, read };
}
