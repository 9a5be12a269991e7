/*
 * Lays out the results side of a search: the active filters, a header that switches the sort
 * order, and the list itself. The sort order is kept in the search view context, where a click on
 * a toggle reports its id. The list gets no props from here, since it reads its rows from the
 * search context.
 */
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { SearchSortType } from 'app/_components/Search/SearchContext';
import { ToggleContextProvider, ToggleHeader } from 'app/_components/Toggles';
import { useSearchViewContextState } from 'app/_views/ListViews/Context/SearchViewContext';
import { SearchActiveFilters } from 'app/_views/ListViews/ListFilterComponents/SearchFields/ActiveFilters/SearchActiveFilters';
import { SearchResults } from 'app/_views/ListViews/ListTypes/SearchResults';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { StyledLabel, StyledView } from './styledComponents';

/**
 * The array order is the order of the toggles, and the selected one is passed on as a position,
 * not as an id. With sortType recent, findIndex gives 1; a sort type that is missing here would
 * give -1.
 */
const SORTS = [
  { id: SearchSortType.relevant, label: <Translate id="most_relevant" /> },
  { id: SearchSortType.recent, label: <Translate id="most_recent" /> },
];

/** The search results, sorted by relevance or date, below the active filters. */
export function ResultsView() {
  const { sortType, onSortByClick } = useSearchViewContextState();
  return (
    <ErrorBoundary>
      <StyledView>
        <StyledLabel as="p">
          <Translate id="results" />
        </StyledLabel>
        <SearchActiveFilters />
        <StyledSorts>
          <ToggleContextProvider defaultSelected={SORTS.findIndex(({ id }) => id === sortType)}>
            <ToggleHeader
              toggles={SORTS.map((sort) => ({ ...sort, onClick: () => onSortByClick(sort.id) }))}
              variant="fullWidth"
              textColor="primary"
            />
          </ToggleContextProvider>
        </StyledSorts>
        <SearchResults />
      </StyledView>
    </ErrorBoundary>
  );
}

const StyledSorts = styled.div`
  margin: 0.75rem 0;
`;
