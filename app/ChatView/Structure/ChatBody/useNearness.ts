import { type RefObject, startTransition, useCallback, useRef } from 'react';

/** A block is drawn before it comes into view. */
const NEAR = '1000px 0px';

type Tell = (entry: IntersectionObserverEntry) => void;

/** Watches what comes near to the visible part of a list, or leaves it. One observer does it for all, since each costs time in every frame. */
export function useNearness(list: RefObject<HTMLElement | null>) {
  const watched = useRef(new Map<Element, Tell>());
  const observer = useRef<IntersectionObserver>(undefined);
  return useCallback(
    (block: Element, tell: Tell) => {
      const tellAll = (entries: IntersectionObserverEntry[]) => {
        // React draws a block in slices, between the frames.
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
