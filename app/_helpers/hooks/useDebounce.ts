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
 * Debounces a callback by `wait` milliseconds. The returned function is stable; `flush` runs a pending call at once
 * and `cancel` drops it. A pending call still runs when the component unmounts, so that the last input is saved.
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
