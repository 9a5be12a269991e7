import { useMenu } from 'app/graphql/hooks/menu/query/useMenu';
import { Placeholder } from './Components/Placeholder';
import { TreeComponent } from './Components/TreeComponent';

/** The navigation menu of the sidebar. */
export function Menu() {
  return useMenu().loading ? <Placeholder /> : <TreeComponent />;
}
