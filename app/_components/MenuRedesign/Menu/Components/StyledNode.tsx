/*
 * Turns one menu row into the component for its item's `__typename`. `StyledNode` decides on the
 * nesting line, then hands all its props to `TreeNode`, which passes on just those that the chosen
 * component needs. The row is memoized, so it renders again only if a prop or the drawer context
 * changes; callbacks that are new on every render would defeat this.
 */
import type { ToggleFavorite } from 'app/_components/MenuRedesign/Menu/Hooks/useToggleFavorite';
import {
  StyledNestingLine,
  StyledRow,
} from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledNodeComponents';
import { useAppDrawers } from 'app/navigation/DrawerContext';
import { T6 } from 'app/theme/typography';
import { memo } from 'react';
import type { MenuRow } from './menuRows';
import { ButtonNode, CategoryNode, LinkNode } from './NodeTypes';

interface StyledNodeProps extends Omit<MenuRow, 'rowKey'> {
  isSelected: boolean;
  isFavorite: boolean;
  toggle: (id: string, isOpen: boolean) => void;
  toggleFavorite: ToggleFavorite;
}

/** A row of the menu, with a line beside it inside a category. */
export const StyledNode = memo(function StyledNode(props: StyledNodeProps) {
  const { isMenuConditionalStyleVisible } = useAppDrawers();
  // Both must hold: a top-level item has no line even while the drawers allow the conditional
  // style.
  const isNested = isMenuConditionalStyleVisible && props.parent !== undefined;
  return (
    <StyledRow>
      {isNested && <StyledNestingLine />}
      <TreeNode {...props} />
    </StyledRow>
  );
});

function TreeNode({ item, isOpen, isSelected, isFavorite, toggle, toggleFavorite }: StyledNodeProps) {
  switch (item.__typename) {
    case 'Link':
      return <LinkNode {...{ item, isSelected, isFavorite, toggleFavorite }} />;
    case 'Category':
      return <CategoryNode {...{ item, isOpen, toggle }} />;
    case 'ClearButton':
      return <ButtonNode>{item.value}</ButtonNode>;
    default:
      return <T6>{item.value}</T6>;
  }
}
