import { useCallback } from 'react';
import { useLatest } from './useLatest';

/** Calls `onResize` with the size of the element that gets the ref, first when it mounts and then after each change. */
export function useElementSize(onResize: (size: { width: number; height: number }) => void) {
  const latest = useLatest(onResize);
  return useCallback(
    (element: HTMLElement | null) => {
      if (!element) return;
      const observer = new ResizeObserver(() =>
        latest.current({ width: element.offsetWidth, height: element.offsetHeight }),
      );
      observer.observe(element);
      return () => observer.disconnect();
    },
    [latest],
  );
}
