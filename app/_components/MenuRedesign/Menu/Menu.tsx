/*
 * Shows the skeleton while loading, or after an error that leaves nothing to list. With rows at
 * hand, an error doesn't hide them.
 */
import { useMenu } from 'app/graphql/hooks/menu/query/useMenu';
import { Placeholder } from './Components/Placeholder';
import { TreeComponent } from './Components/TreeComponent';
import { useMenuContext } from './Context/MenuContext';

/** The navigation menu of the sidebar. */
export function Menu() {
  const { loading, error } = useMenu();
  const { menuRoot } = useMenuContext();
  return loading || (error && menuRoot.length === 0) ? <Placeholder /> : <TreeComponent />;
}
