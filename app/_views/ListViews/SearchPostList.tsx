/*
 * Assembles the search panel: a header, the switchable filters and results, and a floating
 * subscribe button. It passes no props between them, since they share the state of the surrounding
 * providers.
 */
import { MakeFloatingActionWrapper } from 'app/_components/FloatingActions';
import {
  ScrollAdjustableTabHeader,
  ScrollAdjustableTabHeaderVisibilityContextProvider,
} from 'app/_components/ScrollAdjustableTabHeader';
import { SearchContextProvider } from 'app/_components/Search/SearchContext/SearchContext';
import { SearchSubscribeButton } from 'app/_views/SearchView/SearchHeader';
import { SearchViewContextProvider } from './Context/SearchViewContext';
import { SearchListHeader } from './ListHeader/SearchListHeader';
import { SearchList } from './ListTypes/SearchList';

/** The search with its filters and results. */
export function SearchPostList() {
  // Both search providers must enclose the list: SearchList reads the view context, and the
  // results inside it read the search context as well.
  return (
    <SearchContextProvider>
      <SearchViewContextProvider>
        <ScrollAdjustableTabHeaderVisibilityContextProvider>
          <ScrollAdjustableTabHeader
            headerComponent={<SearchListHeader />}
            contentComponent={<SearchList />}
          />
          <MakeFloatingActionWrapper>
            <SearchSubscribeButton />
          </MakeFloatingActionWrapper>
        </ScrollAdjustableTabHeaderVisibilityContextProvider>
      </SearchViewContextProvider>
    </SearchContextProvider>
  );
}
