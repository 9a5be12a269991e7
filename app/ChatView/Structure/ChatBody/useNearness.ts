import { type RefObject, startTransition, useCallback, useRef } from 'react';

/** Blocks render this long before they scroll into view. */
const NEAR = '1000px 0px';

type OnChange = (entry: IntersectionObserverEntry) => void;

/**
 * Notifies elements when they come near the visible part of a list, or leave it. They share one observer, since each
 * observer costs time in every frame.
 */
export function useNearness(list: RefObject<HTMLElement | null>) {
  const watched = useRef(new Map<Element, OnChange>());
  const observer = useRef<IntersectionObserver>(undefined);
  return useCallback(
    (block: Element, onChange: OnChange) => {
      const notifyAll = (entries: IntersectionObserverEntry[]) => {
        // A transition, so that React renders blocks in slices between frames.
        startTransition(() => {
          for (const entry of entries) watched.current.get(entry.target)?.(entry);
        });
      };
      observer.current ??= new IntersectionObserver(notifyAll, { root: list.current, rootMargin: NEAR });
      watched.current.set(block, onChange);
      observer.current.observe(block);
      return () => {
        watched.current.delete(block);
        observer.current?.unobserve(block);
      };
    },
    [list],
  );
}
