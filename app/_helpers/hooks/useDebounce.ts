import { debounce } from 'es-toolkit';
import { useState } from 'react';
import { useLatest } from './useLatest';

interface Edges {
  leading?: boolean;
  trailing?: boolean;
}

export function edgesOf({ leading, trailing }: Required<Edges>) {
  return [...(leading ? (['leading'] as const) : []), ...(trailing ? (['trailing'] as const) : [])];
}

/**
 * Calls back once the calls have paused for `wait` milliseconds. The function stays the same for the component's
 * life; `flush` makes a waiting call at once and `cancel` drops it. A call still waiting when the component goes is
 * made all the same, so that the last words typed are saved.
 */
export function useDebounce<Args extends unknown[]>(
  callback: (...args: Args) => void,
  wait: number,
  options: Edges = {},
) {
  const latest = useLatest(callback);
  const [debounced] = useState(() =>
    debounce((...args: Args) => latest.current(...args), wait, {
      edges: edgesOf({ leading: false, trailing: true, ...options }),
    }),
  );
  return debounced;
}
