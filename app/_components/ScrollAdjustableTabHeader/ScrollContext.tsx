import { asWrapper } from 'app/_helpers/asWrapper';
import {
  createContext,
  type ReactNode,
  type RefObject,
  type UIEvent,
  useContext,
  useMemo,
  useRef,
  useState,
} from 'react';

export enum scrollStateTypes {
  top = 'top',
  bottom = 'bottom',
  inTransit = 'inTransit',
  fetchMore = 'fetchMore',
}

type Reload = () => Promise<unknown>;

interface ScrollContextValue {
  scrollStateTypes: typeof scrollStateTypes;
  setScrollState: (state: scrollStateTypes) => void;
  /** Called for every scroll event of the panel. */
  setIsScrolling: (event: UIEvent<HTMLElement>) => void;
  isScrollAtTop: boolean;
  isScrollAtBottom: boolean;
  isScrollInTransit: boolean;
  /** Whether the panel is scrolled to its last tenth. */
  isScrollAtFetchMore: boolean;
  /** Called when the panel is pulled down. Null disables pulling. */
  reload: Reload | null;
  setReload: (reload: Reload | null) => void;
  /** The scrolling element. */
  panelRef: RefObject<HTMLDivElement | null>;
}

const doNothing = () => undefined;

const ScrollContext = createContext<ScrollContextValue>({
  scrollStateTypes,
  setScrollState: doNothing,
  setIsScrolling: doNothing,
  isScrollAtTop: true,
  isScrollAtBottom: false,
  isScrollInTransit: false,
  isScrollAtFetchMore: false,
  reload: () => new Promise(doNothing),
  setReload: doNothing,
  panelRef: { current: null },
});

export const useScrollContext = () => useContext(ScrollContext);

interface Measures {
  scrollTop: number;
  clientHeight: number;
  scrollHeight: number;
  parentElement: Pick<HTMLElement, 'clientHeight'> | null;
}

export function getPosition({ scrollTop, clientHeight, scrollHeight, parentElement }: Measures) {
  const range = scrollHeight - clientHeight;
  const spareHeight = (parentElement?.clientHeight ?? clientHeight) - clientHeight;
  // Content that is only slightly longer would fit once the header has collapsed. If that counted as the top, the
  // header would expand again.
  if (scrollTop <= 0 && range > spareHeight) return scrollStateTypes.top;
  if (scrollTop >= 0.9 * range) return scrollStateTypes.fetchMore;
  return scrollStateTypes.inTransit;
}

/** Provides the scroll state of a page's panel to its header and lists. */
export function ScrollContextProvider({ children }: { children: ReactNode }) {
  const [scrollState, setScrollState] = useState(scrollStateTypes.top);
  const [reload, storeReload] = useState<Reload | null>(null);
  const panelRef = useRef<HTMLDivElement>(null);
  const actions = useMemo(
    () => ({
      setIsScrolling: ({ currentTarget }: UIEvent<HTMLElement>) => setScrollState(getPosition(currentTarget)),
      setReload: (next: Reload | null) => storeReload(() => next),
    }),
    [],
  );
  const value = useMemo(
    () => ({
      ...actions,
      scrollStateTypes,
      setScrollState,
      isScrollAtTop: scrollState === scrollStateTypes.top,
      isScrollAtBottom: scrollState === scrollStateTypes.bottom,
      isScrollInTransit: scrollState === scrollStateTypes.inTransit,
      isScrollAtFetchMore: scrollState === scrollStateTypes.fetchMore,
      reload,
      panelRef,
    }),
    [actions, scrollState, reload],
  );
  return <ScrollContext value={value}>{children}</ScrollContext>;
}

export const withScrollContextProvider = asWrapper(ScrollContextProvider);
