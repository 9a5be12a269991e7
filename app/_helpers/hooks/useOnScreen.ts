import { useCallback } from 'react';
import { useLatest } from './useLatest';

/** Calls back whenever the element that gets the ref comes on screen or leaves it. */
export function useOnScreen(onChange: (isOnScreen: boolean) => void) {
  const latest = useLatest(onChange);
  return useCallback(
    (element: HTMLElement | null) => {
      if (!element) return;
      const observer = new IntersectionObserver((entries) => {
        const entry = entries.at(-1);
        if (entry) latest.current(entry.isIntersecting && entry.boundingClientRect.height > 0);
      });
      observer.observe(element);
      return () => observer.disconnect();
    },
    [latest],
  );
}
