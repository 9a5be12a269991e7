import { type SearchResult, useSearchResults } from 'app/graphql/hooks/search/query/useSearchResults';
import {
  createContext,
  type Dispatch,
  type ReactNode,
  useCallback,
  useContext,
  useLayoutEffect,
  useMemo,
  useReducer,
} from 'react';
import { reducer, type SearchAction } from './reducer';
import { toSearchValue } from './toSearchValue';
import { DEFAULT_INITIAL_STATE, SearchActionType, type SearchState, SearchViewType } from './types';

interface SearchContextValue {
  state: SearchState;
  /** The search as a string, as the server, the URL and saved searches use it. */
  searchValue: string;
  dispatch: Dispatch<SearchAction>;
  /** Shows the results. */
  onSearch: () => void;
  results: readonly SearchResult[];
  /** Whether the results belong to this search. There may be none. */
  isAnswered: boolean;
  error?: Error;
  loading: boolean;
  hasMore: boolean;
  fetchMore: () => Promise<unknown>;
  loadingFetchMore: boolean;
  refetch: () => Promise<unknown>;
  /** Refetches the results without resetting the list. */
  refresh: () => Promise<unknown>;
}

const WARN_MOCK_FUNCTION = () => undefined;
const doNothing = async () => undefined;

const SearchContext = createContext<SearchContextValue>({
  state: DEFAULT_INITIAL_STATE,
  searchValue: '',
  dispatch: WARN_MOCK_FUNCTION,
  onSearch: WARN_MOCK_FUNCTION,
  results: [],
  isAnswered: false,
  loading: false,
  hasMore: false,
  fetchMore: doNothing,
  loadingFetchMore: false,
  refetch: doNothing,
  refresh: doNothing,
});

export const useSearchContextState = () => useContext(SearchContext);

/** Holds a search, and runs it whenever it changes while its results are shown. */
export function SearchContextProvider({ children }: { children: ReactNode }) {
  const [state, dispatch] = useReducer(reducer, DEFAULT_INITIAL_STATE);
  const searchValue = useMemo(() => toSearchValue(state), [state]);
  const { getSearchResults, data: results, searchedFor, ...search } = useSearchResults();
  const isAnswered = search.isAnswered && searchedFor === searchValue;

  const isShown = state.viewType === SearchViewType.results;
  // A layout effect, so that the request is sent before the page paints.
  useLayoutEffect(() => {
    // The hook returns the error, too.
    if (isShown) getSearchResults(searchValue).catch(() => undefined);
  }, [isShown, searchValue, getSearchResults]);

  const onSearch = useCallback(
    () => dispatch({ type: SearchActionType.setListView, viewType: SearchViewType.results }),
    [],
  );
  return (
    <SearchContext value={{ ...search, isAnswered, state, searchValue, dispatch, onSearch, results }}>
      {children}
    </SearchContext>
  );
}
