import { findScrollPane } from 'app/_helpers/scrollPane';
import { useCallback } from 'react';
import { useLatest } from './useLatest';

/**
 * Returns a ref callback. `onChange` is called whenever its element scrolls into or out of view within its scroll
 * container, even if the container itself is still sliding onto the screen.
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
