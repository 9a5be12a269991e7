import { findScrollPane } from 'app/_helpers/scrollPane';
import { useCallback } from 'react';
import { useLatest } from './useLatest';

/**
 * Calls back whenever the element that gets the ref is scrolled into its pane or out of it. The pane itself may still be
 * sliding onto the screen.
 */
export function useOnScreen(onChange: (isOnScreen: boolean) => void) {
  const latest = useLatest(onChange);
  return useCallback(
    (element: HTMLElement | null) => {
      if (!element) return;
      const observer = new IntersectionObserver(
        (entries) => {
          const entry = entries.at(-1);
          if (entry) latest.current(entry.isIntersecting && entry.boundingClientRect.height > 0);
        },
        { root: findScrollPane(element) },
      );
      observer.observe(element);
      return () => observer.disconnect();
    },
    [latest],
  );
}
