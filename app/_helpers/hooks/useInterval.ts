import { useEffect } from 'react';
import { useLatest } from './useLatest';

/** Calls the function every `delay` milliseconds, or never if `delay` is null. */
export function useInterval(callback: () => void, delay: number | null) {
  const latest = useLatest(callback);
  useEffect(() => {
    if (delay === null) return;
    const timer = window.setInterval(() => latest.current(), delay);
    return () => window.clearInterval(timer);
  }, [delay, latest]);
}
