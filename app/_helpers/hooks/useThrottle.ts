import { throttle } from 'es-toolkit';
import { useState } from 'react';
import { edgesOf } from './useDebounce';
import { useLatest } from './useLatest';

/** Runs the first call at once and drops further calls for `wait` milliseconds. */
export function useThrottle<Args extends unknown[]>(
  callback: (...args: Args) => void,
  wait: number,
  options: { leading?: boolean; trailing?: boolean } = {},
) {
  const latest = useLatest(callback);
  const [throttled] = useState(() =>
    throttle((...args: Args) => latest.current(...args), wait, {
      edges: edgesOf({ leading: true, trailing: false, ...options }),
    }),
  );
  return throttled;
}
