import type { useSearchContextState } from 'app/_components/Search/SearchContext';
import type {
  FilterValue,
  SearchSortType,
  SearchState,
  SearchViewType,
} from 'app/_components/Search/SearchContext/types';
import { type ChangeEvent, createContext, type RefObject, useContext } from 'react';
import type { FilterField, getFormOptions } from './filterFields';

type Search = ReturnType<typeof useSearchContextState>;

export interface FieldChange {
  name: string;
  value: FilterValue;
}

interface SearchViewContextValue
  extends Omit<SearchState, 'fields'>,
    Omit<Search, 'dispatch' | 'searchValue' | 'state'> {
  formOptions: ReturnType<typeof getFormOptions>;
  /** Set if the forms couldn't be loaded. */
  formsError?: Error;
  /** The fields by which the chosen form can be filtered. */
  fields: readonly FilterField[];
  fieldLabels: Record<string, string>;
  /** The value of each filter by its name. */
  activeFields: SearchState['fields'];
  showMoreOptions: boolean;
  keywordRef: RefObject<HTMLInputElement | null>;
  onFormChange: (formId: number) => void;
  onFieldChange: (change: FieldChange) => void;
  onRemoveField: (name: string) => void;
  onKeywordChange: (keyword: string) => void;
  onRemoveKeyword: () => void;
  onFocusKeywordInput: () => void;
  onToggleListType: (viewType: SearchViewType) => void;
  onSortByClick: (sortType: SearchSortType) => void;
  onShowMoreOptions: (event: ChangeEvent<HTMLInputElement>) => void;
}

export const SearchViewContext = createContext<SearchViewContextValue | undefined>(undefined);

/** The search, shared by the header, the filters and the results of the search page. */
export function useSearchViewContextState() {
  const value = useContext(SearchViewContext);
  if (!value) throw new Error('useSearchViewContextState needs the SearchViewContextProvider');
  return value;
}
