import { useLatest } from 'app/_helpers/hooks/useLatest';
import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';

interface CommentsNavigation {
  /** Brings the place where the member writes a comment into view and puts the cursor there. */
  scrollIntoView: () => void;
  /** Makes something that place; the answer takes it back. */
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
    /** Somebody wants to write, and the comments are still to come. */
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

/** While the calling component is on the page, and `isTarget`, `show` is what leads to the composer. */
export function useCommentsTarget(show: () => void, isTarget = true) {
  const { addTarget } = useCommentsNavigation();
  const latest = useLatest(show);
  useEffect(() => (isTarget ? addTarget(() => latest.current()) : undefined), [isTarget, addTarget, latest]);
}
