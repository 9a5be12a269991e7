import { routes } from 'app/_helpers/router/routes';
import {
  createContext,
  type ReactNode,
  type RefObject,
  useCallback,
  useContext,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type Location, matchPath, useLocation, useNavigationType } from 'react-router';

const ANIMATE_OFF_TIME = 100;

interface SplitPaneContextValue {
  /** On a phone, whether the details cover the list. Elsewhere, whether an item is open. */
  showDetails: boolean;
  setShowDetails: (show: boolean, animate?: boolean) => void;
  animate: boolean;
  /** Makes the visible list refetch once. */
  shouldRefetchList: boolean;
  setShouldRefetchList: (shouldRefetch: boolean) => void;
  /** The history entry of the item that was opened from the current list. */
  openedFromList: RefObject<string | undefined>;
}

const SplitPaneContext = createContext<SplitPaneContextValue>({
  showDetails: false,
  setShowDetails: () => undefined,
  animate: true,
  shouldRefetchList: false,
  setShouldRefetchList: () => undefined,
  openedFromList: { current: undefined },
});

export const useSplitPaneContext = () => useContext(SplitPaneContext);

const paths = Object.values(routes);

/** The path of an item, such as a post or a member, continues the path of its list. */
const ITEM_ROUTES = paths.filter(
  (item) => /\/:\w+$/.test(item) && paths.some((list) => item.startsWith(`${list}/`)),
);

/** Whether the URL names an item of a list or one of a room's pages. */
function isItemOpen({ pathname, search }: { pathname: string; search: string }) {
  const isItem = ITEM_ROUTES.some((path) => {
    const item = matchPath({ path, end: false }, pathname)?.pathnameBase;
    return item !== undefined && /\/\d+$/.test(item);
  });
  return isItem || (pathname.startsWith('/rooms/') && pageOf(search) !== null);
}

const pageOf = (search: string) => new URLSearchParams(search).get('page');

/** Whether only the list's filters have changed. A page of a room counts as an item. */
const isFiltered = (before: Location, now: Location) =>
  before.pathname === now.pathname && before.search !== now.search && !pageOf(now.search);

interface ProviderProps {
  showDetails: boolean;
  children: ReactNode;
}

export function SplitPaneContextProvider({ showDetails: initially, children }: ProviderProps) {
  const location = useLocation();
  const isStepBack = useNavigationType() === 'POP';
  const [shown, setShown] = useState({ details: initially || isItemOpen(location), at: location });
  // Each history entry shows what its URL names: Back from a post shows its list.
  if (shown.at !== location) {
    // On a phone, a list stays in front while it is filtered, although its URL still names the open item.
    const isListKept = !shown.details && !isStepBack && isFiltered(shown.at, location);
    setShown({ details: isItemOpen(location) && !isListKept, at: location });
  }

  const [shouldRefetchList, setShouldRefetchList] = useState(false);
  const openedFromList = useRef<string>(undefined);
  const animate = useRef(true);
  const setShowDetails = useCallback((details: boolean, isAnimated = true) => {
    if (!isAnimated) {
      animate.current = false;
      window.setTimeout(() => {
        animate.current = true;
      }, ANIMATE_OFF_TIME);
    }
    setShown((known) => (known.details === details ? known : { ...known, details }));
  }, []);
  const showDetails = shown.details;
  const value = useMemo(
    () => ({
      showDetails,
      setShowDetails,
      animate: animate.current,
      shouldRefetchList,
      setShouldRefetchList,
      openedFromList,
    }),
    [showDetails, setShowDetails, shouldRefetchList],
  );
  return <SplitPaneContext value={value}>{children}</SplitPaneContext>;
}
