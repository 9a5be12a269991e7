import { SearchPostList } from 'app/_views/ListViews/SearchPostList';
import { SplitPane } from 'app/navigation/SplitPane';
import { SearchDetails } from './SearchDetails';

/** The search, and what was opened of its results. */
export function SearchView() {
  return <SplitPane listComponent={<SearchPostList />} detailsComponent={<SearchDetails />} />;
}
