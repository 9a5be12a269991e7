import {
  SearchActionType,
  SearchSortType,
  SearchViewType,
  useSearchContextState,
} from 'app/_components/Search/SearchContext';
import type { SearchAction } from 'app/_components/Search/SearchContext/reducer';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { routes } from 'app/_helpers/router/routes';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useLocation, useNavigate, useNavigationType } from 'react-router';

/** Returns the actions that restore the search of a query string, or none if it contains no search. */
function readSearch(query: string): SearchAction[] {
  const { form_id_i, q, adv_sort_relevance, ...fields } = Object.fromEntries(new URLSearchParams(query));
  if (!form_id_i && !q && !adv_sort_relevance && Object.keys(fields).length === 0) return [];
  const sortType = adv_sort_relevance ? SearchSortType.relevant : SearchSortType.recent;
  return [
    { type: SearchActionType.setFormId, formId: Number(form_id_i) || 0 },
    { type: SearchActionType.updateKeyword, keyword: q ?? '' },
    { type: SearchActionType.updateFields, fieldUpdates: fields },
    { type: SearchActionType.setListView, viewType: SearchViewType.results },
    { type: SearchActionType.setListSort, sortType },
  ];
}

/** Marks the history entries that the search itself has added. */
const OWN_STEP = { isStepOfSearch: true };

/**
 * Keeps the search in the URL, so that it can be shared, bookmarked and reopened. Links to another search open it;
 * Back and Forward leave the search unchanged. Returns how many searches were read from the URL.
 */
export function useSearchInUrl() {
  const { searchValue, state, dispatch } = useSearchContextState();
  const { pathname, search, state: step } = useLocation();
  const isBack = useNavigationType() === 'POP';
  const navigate = useNavigate();
  const query = searchValue && `?${searchValue}`;
  const location = useLatest({ pathname, search, query });

  const [visits, setVisits] = useState(0);
  const isOpened = useRef(false);
  useLayoutEffect(() => {
    const isLink = pathname === routes.search && !isBack && !step?.isStepOfSearch;
    const { query: current } = location.current;
    if (isOpened.current && (!isLink || search === current)) return;
    const actions = readSearch(search);
    if (isOpened.current && actions.length === 0) {
      // The search button in the header links here without a query string, and returns to the current search.
      void navigate({ pathname, search: current }, { replace: true, state: OWN_STEP });
      return;
    }
    isOpened.current = true;
    for (const action of actions) dispatch(action);
    setVisits((count) => count + 1);
  }, [pathname, search, step, isBack, location, dispatch, navigate]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each search that is shown gets its own history entry
  useEffect(() => {
    const now = location.current;
    if (visits === 0 || now.query === now.search) return;
    void navigate({ pathname: now.pathname, search: now.query }, { state: OWN_STEP });
  }, [visits, searchValue, state.viewType, navigate, location]);
  return visits;
}
