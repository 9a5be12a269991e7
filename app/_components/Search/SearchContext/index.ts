export { useSearchContextState } from './SearchContext';
export { SearchActionType, SearchSortType, SearchViewType } from './types';
