import { useLatest } from 'app/_helpers/hooks/useLatest';
import { findScrollPane } from 'app/_helpers/scrollPane';
import { debounce } from 'es-toolkit';
import {
  createContext,
  type ReactNode,
  type RefCallback,
  startTransition,
  useCallback,
  useContext,
  useMemo,
  useState,
} from 'react';

/** The distance beyond the pane's edges that counts as near. */
const MARGIN = '50% 0px';

/** Milliseconds. If no element comes near or leaves for this long, the member has stopped scrolling fast. */
const REST = 150;

interface Follower {
  isNear: boolean;
  onChange: (isNear: boolean) => void;
}

type Follow = (element: Element, follower: Follower) => () => void;

const NearScreenContext = createContext<Follow>(() => () => undefined);

interface ProviderProps {
  /** Whether an element must stay rendered, however far away it is. */
  keeps: (element: Element) => boolean;
  children: ReactNode;
}

/** Lets a long page render only elements near the screen in full. */
export function NearScreenProvider({ keeps, children }: ProviderProps) {
  const latest = useLatest(keeps);
  const follow = useMemo<Follow>(() => {
    const followers = new Map<Element, Follower>();
    const moved = new Map<Element, boolean>();
    let observer: IntersectionObserver | undefined;
    let hasBegun = false;
    const settle = () => {
      for (const [element, isIntersecting] of moved) {
        const follower = followers.get(element);
        const isNear = isIntersecting || latest.current(element);
        if (!follower || follower.isNear === isNear) continue;
        follower.isNear = isNear;
        follower.onChange(isNear);
      }
      moved.clear();
    };
    // Debounced, since rendering every comment on the way would slow down fast scrolling.
    const settleSoon = debounce(() => startTransition(settle), REST);
    const note = (entries: IntersectionObserverEntry[]) => {
      for (const { target, isIntersecting } of entries) moved.set(target, isIntersecting);
      if (!hasBegun) settle();
      else if (entries.some(({ target, isIntersecting }) => followers.get(target)?.isNear !== isIntersecting))
        settleSoon();
      hasBegun = true;
    };
    return (element, follower) => {
      observer ??= new IntersectionObserver(note, { root: findScrollPane(element), rootMargin: MARGIN });
      followers.set(element, follower);
      observer.observe(element);
      return () => {
        observer?.unobserve(element);
        followers.delete(element);
      };
    };
  }, [latest]);
  return <NearScreenContext value={follow}>{children}</NearScreenContext>;
}

/**
 * Returns whether the element with the ref is near the screen, and its height when it last was. Elements that are
 * probably visible at first use `startsNear`, so that they render only once.
 */
export function useNearScreen({ startsNear = false } = {}) {
  const follow = useContext(NearScreenContext);
  const [start] = useState({ isNear: startsNear, height: 0 });
  const [{ isNear, height }, setNearness] = useState(start);
  const ref = useCallback<RefCallback<HTMLElement>>(
    (element) =>
      element
        ? follow(element, {
            isNear: start.isNear,
            onChange: (isNear) => setNearness({ isNear, height: isNear ? 0 : element.offsetHeight }),
          })
        : undefined,
    [follow, start],
  );
  return { ref, isNear, height };
}
