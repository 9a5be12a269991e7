import { createContext, type ReactNode, useCallback, useContext, useMemo, useRef, useState } from 'react';

const ANIMATE_OFF_TIME = 100;

interface SplitPaneContextValue {
  /** The details stand in front on a phone; an item is open. */
  showDetails: boolean;
  setShowDetails: (show: boolean, animate?: boolean) => void;
  animate: boolean;
  /** Asks the list on screen to load again, once. */
  shouldRefetchList: boolean;
  setShouldRefetchList: (shouldRefetch: boolean) => void;
}

const SplitPaneContext = createContext<SplitPaneContextValue>({
  showDetails: false,
  setShowDetails: () => undefined,
  animate: true,
  shouldRefetchList: false,
  setShouldRefetchList: () => undefined,
});

export const useSplitPaneContext = () => useContext(SplitPaneContext);

interface ProviderProps {
  showDetails: boolean;
  children: ReactNode;
}

export function SplitPaneContextProvider({ showDetails: initially, children }: ProviderProps) {
  const [showDetails, setShown] = useState(initially);
  const [shouldRefetchList, setShouldRefetchList] = useState(false);
  const animate = useRef(true);
  const setShowDetails = useCallback((show: boolean, isAnimated = true) => {
    if (!isAnimated) {
      animate.current = false;
      window.setTimeout(() => {
        animate.current = true;
      }, ANIMATE_OFF_TIME);
    }
    setShown(show);
  }, []);
  const value = useMemo(
    () => ({
      showDetails,
      setShowDetails,
      animate: animate.current,
      shouldRefetchList,
      setShouldRefetchList,
    }),
    [showDetails, setShowDetails, shouldRefetchList],
  );
  return <SplitPaneContext value={value}>{children}</SplitPaneContext>;
}
