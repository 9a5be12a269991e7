import { afterPaint } from 'app/_helpers/afterPaint';
import { useEffect, useRef } from 'react';

/**
 * Loads a list again whenever one of its signals rises. Each counts for itself: of several that are joined into one,
 * the first that stays up would hide all others.
 */
export function useRefreshOn(refresh: () => unknown, signals: readonly (boolean | undefined)[]) {
  const before = useRef<typeof signals>([]);
  useEffect(() => {
    const hasRisen = signals.some((isUp, place) => isUp && !before.current[place]);
    before.current = signals;
    // A list that is opened again shows first.
    if (hasRisen) afterPaint(() => void refresh());
  });
}
