import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { type RefObject, useLayoutEffect, useState } from 'react';

/**
 * The height that the panel leaves to the header. It only ever shrinks, so that the panel doesn't jump when the header
 * opens again at the top; `covered` is what a header that has grown pushes out of the shell at the panel's end.
 */
export function useHeaderHeight(header: RefObject<HTMLElement | null>) {
  const [{ height, covered }, setHeights] = useState({ height: 0, covered: 0 });
  const follow = useDebounce((current: number) => {
    setHeights((heights) => {
      const smallest = Math.min(heights.height, current);
      return { height: smallest, covered: current - smallest };
    });
  }, 50);

  useLayoutEffect(() => {
    const element = header.current;
    if (!element) return;
    setHeights({ height: element.clientHeight, covered: 0 });
    const observer = new ResizeObserver(() => follow(element.clientHeight));
    observer.observe(element);
    return () => observer.disconnect();
  }, [header, follow]);

  return { height, covered };
}
