import { bareRecord } from 'app/_helpers/bareRecord';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';

export enum SearchViewType {
  filters = 'filters',
  results = 'results',
}

export enum SearchSortType {
  relevant = 'relevant',
  recent = 'recent',
}

export enum SearchActionType {
  setFormId = 'setFormId',
  updateFields = 'updateFields',
  updateKeyword = 'updateKeyword',
  setListView = 'setListView',
  setListSort = 'setListSort',
  toggleSortType = 'toggleSortType',
  setExtraFieldProps = 'setExtraFieldProps',
}

export type FilterValue = string | number | boolean | null;

/** Everything that defines a search. */
export interface SearchState {
  keyword: string;
  /** 0 for all types of posts. */
  formId: number;
  /** The value of each filter by its name, as in the URL. */
  fields: Record<string, FilterValue>;
  viewType: SearchViewType;
  sortType: SearchSortType;
  /** The selected options of filters that only store ids, so that their names can be shown. */
  extraFieldProps: Record<string, readonly SearchEntity[]>;
}

export const DEFAULT_INITIAL_STATE: SearchState = {
  keyword: '',
  formId: 0,
  fields: bareRecord(),
  viewType: SearchViewType.filters,
  sortType: SearchSortType.relevant,
  extraFieldProps: bareRecord(),
};
