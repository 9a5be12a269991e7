import { SearchPostList } from 'app/_views/ListViews/SearchPostList';
import { SplitPane } from 'app/navigation/SplitPane';
import { SearchDetails } from './SearchDetails';

/** The search, with the open result beside it. */
export function SearchView() {
  return <SplitPane listComponent={<SearchPostList />} detailsComponent={<SearchDetails />} />;
}
