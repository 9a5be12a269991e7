import { type RefObject, startTransition, useCallback, useRef } from 'react';

/** Blocks render this long before they scroll into view. */
const NEAR = '1000px 0px';

type Tell = (entry: IntersectionObserverEntry) => void;

/**
 * Notifies elements when they come near the visible part of a list, or leave it. They share one observer, since each
 * observer costs time in every frame.
 */
export function useNearness(list: RefObject<HTMLElement | null>) {
  const watched = useRef(new Map<Element, Tell>());
  const observer = useRef<IntersectionObserver>(undefined);
  return useCallback(
    (block: Element, tell: Tell) => {
      const tellAll = (entries: IntersectionObserverEntry[]) => {
        // A transition, so that React renders blocks in slices between frames.
        startTransition(() => {
          for (const entry of entries) watched.current.get(entry.target)?.(entry);
        });
      };
      observer.current ??= new IntersectionObserver(tellAll, { root: list.current, rootMargin: NEAR });
      watched.current.set(block, tell);
      observer.current.observe(block);
      return () => {
        watched.current.delete(block);
        observer.current?.unobserve(block);
      };
    },
    [list],
  );
}
