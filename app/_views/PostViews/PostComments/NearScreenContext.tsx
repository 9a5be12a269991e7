import { useLatest } from 'app/_helpers/hooks/useLatest';
import { findScrollPane } from 'app/_helpers/scrollPane';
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

/** How far beyond the pane's edges counts as near. */
const MARGIN = '50% 0px';

type Follow = (element: Element, onChange: (isNear: boolean) => void) => () => void;

const NearScreenContext = createContext<Follow>(() => () => undefined);

interface ProviderProps {
  /** What must not go, however far away it is. */
  keeps: (element: Element) => boolean;
  children: ReactNode;
}

/** Lets a long page draw in full only what is near the screen. */
export function NearScreenProvider({ keeps, children }: ProviderProps) {
  const latest = useLatest(keeps);
  const follow = useMemo<Follow>(() => {
    const followers = new Map<Element, { isNear: boolean; onChange: (isNear: boolean) => void }>();
    let observer: IntersectionObserver | undefined;
    let hasBegun = false;
    const tell = (entries: IntersectionObserverEntry[]) => {
      for (const { target, isIntersecting } of entries) {
        const follower = followers.get(target);
        const isNear = isIntersecting || latest.current(target);
        if (!follower || follower.isNear === isNear) continue;
        follower.isNear = isNear;
        // What comes near while the member scrolls must not hold them up.
        if (hasBegun) startTransition(() => follower.onChange(isNear));
        else follower.onChange(isNear);
      }
      hasBegun = true;
    };
    return (element, onChange) => {
      observer ??= new IntersectionObserver(tell, { root: findScrollPane(element), rootMargin: MARGIN });
      followers.set(element, { isNear: false, onChange });
      observer.observe(element);
      return () => {
        observer?.unobserve(element);
        followers.delete(element);
      };
    };
  }, [latest]);
  return <NearScreenContext value={follow}>{children}</NearScreenContext>;
}

/** Whether the element that gets the ref is near the screen, and how high it was when it last was. */
export function useNearScreen() {
  const follow = useContext(NearScreenContext);
  const [{ isNear, height }, setPlace] = useState({ isNear: false, height: 0 });
  const ref = useCallback<RefCallback<HTMLElement>>(
    (element) =>
      element
        ? follow(element, (isNear) => setPlace({ isNear, height: isNear ? 0 : element.offsetHeight }))
        : undefined,
    [follow],
  );
  return { ref, isNear, height };
}
