/*
 * Holds the state of a search panel, where each known action merges its `updates` and the sender
 * thus decides what changes.
 */
import {
  SEARCH__GET_FORMS,
  SEARCH__POST_LIST_FILTER,
  SEARCH__SET_STATE,
  SEARCH__TRAY_EXIT,
} from 'app/_actions/searchActions';
import { tableReducer } from './tableReducer';

interface SearchTray {
  showTray: boolean;
  searchActivated?: boolean;
  forms?: object[];
  postListFilter?: boolean;
  curLoop?: object;
}

const initialState: SearchTray = { showTray: false };

/**
 * The merge is shallow, and missing `updates` add nothing, because spreading undefined is allowed.
 */
const update = (state: SearchTray, { updates }: { updates: Partial<SearchTray> }) => ({
  ...state,
  ...updates,
});

/** The search panel of the legacy screens. */
export default tableReducer(initialState, {
  [SEARCH__SET_STATE]: update,
  [SEARCH__TRAY_EXIT]: update,
  [SEARCH__GET_FORMS]: update,
  [SEARCH__POST_LIST_FILTER]: update,
});
