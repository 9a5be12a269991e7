export { useSearchViewContextState } from './SearchViewContext';
export { SearchViewContextProvider } from './SearchViewContextProvider';
