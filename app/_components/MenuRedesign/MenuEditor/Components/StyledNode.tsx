/*
 * Draws one row of the editor's tree. `StyledNode` adds the nesting line, and `TreeNode` picks the
 * component by `__typename` and binds the callbacks to the item.
 */
import type { MenuRow } from 'app/_components/MenuRedesign/Menu/Components/menuRows';
import type { PlacedMenuItem } from 'app/_components/MenuRedesign/MenuEditor/Hooks/useMenuItemsCleaned';
import {
  StyledNestingLine,
  StyledRow,
} from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledNodeComponents';
import { T6 } from 'app/theme/typography';
import { ButtonNode, CategoryNode, LandingZoneNode, LinkNode } from './NodeTypes';

interface StyledNodeProps extends Omit<MenuRow, 'rowKey'> {
  toggle: (id: string, isOpen: boolean) => void;
  edit: (item: PlacedMenuItem) => void;
}

/** A row of the tree, with a line beside it inside a container. */
export function StyledNode({ parent, ...row }: StyledNodeProps) {
  return (
    <StyledRow>
      {parent !== undefined && <StyledNestingLine />}
      <TreeNode {...row} />
    </StyledRow>
  );
}

function TreeNode({ item, isOpen, toggle, edit }: Omit<StyledNodeProps, 'parent'>) {
  const { id, value: name = '' } = item;
  // The shared row type only promises a `MenuTreeItem`. The cast holds as long as the rows are
  // built from the editor context's items, which are placed ones.
  const editItem = () => edit(item as PlacedMenuItem);
  switch (item.__typename) {
    case 'Category':
      // Passes the state to change to, so an open category sends false.
      return <CategoryNode {...{ name, isOpen }} toggle={() => toggle(id, !isOpen)} edit={editItem} />;
    case 'Link':
      return <LinkNode item={item as PlacedMenuItem} edit={editItem} />;
    // Landing zones are rows of their own here, while the member's menu replaces them with their
    // content.
    case 'landingZone':
      return <LandingZoneNode name={name} edit={editItem} />;
    case 'ClearButton':
      return <ButtonNode name={name} />;
    default:
      return <T6>{name}</T6>;
  }
}
