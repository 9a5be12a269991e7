import { useLatest } from 'app/_helpers/hooks/useLatest';
import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';

interface CommentsNavigation {
  /** Scrolls to the place where the member can write a comment, and focuses it. */
  scrollIntoView: () => void;
  /** Registers such a place. Returns the function that unregisters it. */
  addTarget: (show: () => void) => () => void;
}

const CommentsNavigationContext = createContext<CommentsNavigation>({
  scrollIntoView: () => undefined,
  addTarget: () => () => undefined,
});

export const useCommentsNavigation = () => useContext(CommentsNavigationContext);

export function CommentsNavigationContextProvider({ children }: { children: ReactNode }) {
  const value = useMemo(() => {
    const targets = new Set<() => void>();
    /** Whether `scrollIntoView` was called before any place was registered. */
    let isAwaited = false;
    return {
      scrollIntoView: () => {
        const show = [...targets].at(-1);
        isAwaited = !show;
        show?.();
      },
      addTarget: (show: () => void) => {
        targets.add(show);
        if (isAwaited) show();
        isAwaited = false;
        return () => void targets.delete(show);
      },
    };
  }, []);
  return <CommentsNavigationContext value={value}>{children}</CommentsNavigationContext>;
}

/** Registers `show` as the way to the composer while the component is mounted and `isTarget` is true. */
export function useCommentsTarget(show: () => void, isTarget = true) {
  const { addTarget } = useCommentsNavigation();
  const latest = useLatest(show);
  useEffect(() => (isTarget ? addTarget(() => latest.current()) : undefined), [isTarget, addTarget, latest]);
}
