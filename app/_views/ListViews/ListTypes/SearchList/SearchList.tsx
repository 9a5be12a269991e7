/*
 * Switches the search panel between its filters and its results. The current view is kept in the
 * search view context: a click on a toggle reports its id there, and both views read their own
 * data from that context.
 */
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { SearchViewType } from 'app/_components/Search/SearchContext';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { useSearchViewContextState } from 'app/_views/ListViews/Context/SearchViewContext';
import { ListPanel } from 'app/_views/ListViews/ListPanel';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { FiltersView } from './FiltersView';
import { ResultsView } from './ResultsView';

/**
 * The position in this array selects the toggle: for results, indexOf gives 1. The ids double as
 * translation ids for the labels, so a new view needs a translation under its id.
 */
const VIEWS = [SearchViewType.filters, SearchViewType.results];

/** The filters of the search, or its results. */
export function SearchList() {
  const { viewType, onToggleListType } = useSearchViewContextState();
  return (
    <ErrorBoundary>
      <ListPanel>
        <ToggleContentView
          toggles={VIEWS.map((id) => ({
            id,
            label: <Translate id={id} />,
            onClick: () => onToggleListType(id),
            component: id === SearchViewType.filters ? <FiltersView /> : <ResultsView />,
          }))}
          defaultSelected={VIEWS.indexOf(viewType)}
        />
      </ListPanel>
    </ErrorBoundary>
  );
}
