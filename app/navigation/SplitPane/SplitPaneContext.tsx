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
  /** The details stand in front on a phone; an item is open. */
  showDetails: boolean;
  setShowDetails: (show: boolean, animate?: boolean) => void;
  animate: boolean;
  /** Asks the list on screen to load again, once. */
  shouldRefetchList: boolean;
  setShouldRefetchList: (shouldRefetch: boolean) => void;
  /** The history entry whose item was opened from the list that is still there. */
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

/** The address of something in a list, such as a post or a member, goes on from that of the list. */
const ITEM_ROUTES = paths.filter(
  (item) => /\/:\w+$/.test(item) && paths.some((list) => item.startsWith(`${list}/`)),
);

/** Whether an address names something in a list, or one of a room's pages. */
function isItemOpen({ pathname, search }: { pathname: string; search: string }) {
  const isItem = ITEM_ROUTES.some((path) => {
    const item = matchPath({ path, end: false }, pathname)?.pathnameBase;
    return item !== undefined && /\/\d+$/.test(item);
  });
  return isItem || (pathname.startsWith('/rooms/') && pageOf(search) !== null);
}

const pageOf = (search: string) => new URLSearchParams(search).get('page');

/** Whether the same list was only asked for other items; a room's page is an item by itself. */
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
  // Every step through the history shows what its address names, Back from a post its list.
  if (shown.at !== location) {
    // On a phone, a list that is filtered stays in front of the item that its address still names.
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
