/*
 * Computes the next state of a search from an action. Every case returns a new object and leaves
 * the old one untouched, so React notices the change and `toSearchValue` runs again on the result.
 */
import { bareRecord } from 'app/_helpers/bareRecord';
import { SearchActionType, SearchSortType, type SearchState, type SearchViewType } from './types';

export type SearchAction =
  | { type: SearchActionType.setFormId; formId: number }
  | { type: SearchActionType.updateFields; fieldUpdates: SearchState['fields'] }
  | { type: SearchActionType.updateKeyword; keyword: string }
  | { type: SearchActionType.setListView; viewType: SearchViewType }
  | { type: SearchActionType.setListSort; sortType: SearchSortType }
  | { type: SearchActionType.toggleSortType }
  | { type: SearchActionType.setExtraFieldProps; extraFieldProps: SearchState['extraFieldProps'] };

export function reducer(state: SearchState, action: SearchAction): SearchState {
  switch (action.type) {
    case SearchActionType.setFormId:
      // Each form has its own filters.
      return { ...state, formId: action.formId, fields: bareRecord(), extraFieldProps: bareRecord() };
    case SearchActionType.updateFields:
      // A filter can be cleared by updating it to an empty value such as null, which
      // `toSearchValue` leaves out of the string.
      return { ...state, fields: bareRecord(state.fields, action.fieldUpdates) };
    case SearchActionType.updateKeyword:
      return { ...state, keyword: action.keyword };
    case SearchActionType.setListView:
      return { ...state, viewType: action.viewType };
    case SearchActionType.setListSort:
      return { ...state, sortType: action.sortType };
    case SearchActionType.toggleSortType: {
      const { recent, relevant } = SearchSortType;
      // Anything but `relevant` turns into `relevant`, so two toggles in a row restore the order.
      return { ...state, sortType: state.sortType === relevant ? recent : relevant };
    }
    case SearchActionType.setExtraFieldProps:
      return { ...state, extraFieldProps: bareRecord(state.extraFieldProps, action.extraFieldProps) };
    default:
      // The types rule this out, so it only catches actions that bypass them.
      throw new Error(`Unknown action: ${JSON.stringify(action)}`);
  }
}
