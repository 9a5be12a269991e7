import { afterPaint } from 'app/_helpers/afterPaint';
import { useEffect, useRef } from 'react';

/**
 * Refetches a list whenever one of its signals turns true. The signals stay separate: if they were combined, one that
 * stays true would hide the others.
 */
export function useRefreshOn(refresh: () => unknown, signals: readonly (boolean | undefined)[]) {
  const before = useRef<typeof signals>([]);
  useEffect(() => {
    const hasRisen = signals.some((isUp, index) => isUp && !before.current[index]);
    before.current = signals;
    // A cached list paints before it is refetched.
    if (hasRisen) afterPaint(() => void refresh());
  });
}
