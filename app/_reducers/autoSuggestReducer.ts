/*
 * Tracks the list of suggestions, the word and position it belongs to, and the suggestion that was
 * picked. A new list clears the previous pick, and a pick empties the list and raises
 * `updateValue`. Both lift the cancelled mark.
 */
import {
  CLEANSE_AUTOSUGGEST_LIST,
  SEND_AUTOSUGGEST_CANCEL,
  TRIGGER_UPDATE_VALUE,
  UPDATE_AUTOSUGGEST_LIST,
} from 'app/_actions/autoSuggestActions';
import { tableReducer } from './tableReducer';

const initialState = {
  /** Members and hashtags. */
  collection: [] as object[],
  curWord: '',
  position: {},
  navigateKeyPress: false,
  ignoreNext: false,
  listActive: false,
  timestamp: null,
  selected: '',
  tag: '',
  updateValue: false,
  /** While true, pending responses are ignored. */
  cancelled: true,
};

interface SuggestFields {
  results: object[];
  curWord: string;
  position: object;
  info: { tag: string; selected: string };
  value: boolean;
}

/** The legacy editor's suggestions for the word being typed. */
export default tableReducer<typeof initialState, SuggestFields>(initialState, {
  // Copies the results, so later changes to the sender's array don't reach the state.
  [UPDATE_AUTOSUGGEST_LIST]: (state, { results, curWord, position }) => ({
    ...state,
    collection: [...results],
    curWord,
    position,
    navigateKeyPress: false,
    listActive: false,
    selected: '',
    cancelled: false,
  }),
  // Also marks the list as cancelled again, as it was at the start.
  [CLEANSE_AUTOSUGGEST_LIST]: () => initialState,
  // The word and its position are kept along with the pick.
  [TRIGGER_UPDATE_VALUE]: (state, { info: { tag, selected } }) => ({
    ...state,
    collection: [],
    tag,
    selected,
    updateValue: true,
    cancelled: false,
  }),
  [SEND_AUTOSUGGEST_CANCEL]: (state, { value }) => ({ ...state, cancelled: value }),
});
