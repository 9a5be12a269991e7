import type { ToggleFavorite } from 'app/_components/MenuRedesign/Menu/Hooks/useToggleFavorite';
import { useFrameDrawers } from 'app/navigation/DrawerContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { memo } from 'react';
import type { MenuRow } from './menuRows';
import { ButtonNode, CategoryNode, LinkNode } from './NodeTypes';

interface StyledNodeProps extends Omit<MenuRow, 'place'> {
  isSelected: boolean;
  isFavorite: boolean;
  toggle: (id: string, isOpen: boolean) => void;
  toggleFavorite: ToggleFavorite;
}

/** The place of one row; inside a category a line runs along it. */
export const StyledNode = memo(function StyledNode(props: StyledNodeProps) {
  const { isMenuConditionalStyleVisible } = useFrameDrawers();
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

const StyledRow = styled.li`
  display: flex;
  align-items: center;
  width: 100%;
  height: 40px;
  user-select: none;
`;

const StyledNestingLine = styled.span`
  flex: none;
  width: 30px;
  height: 100%;
  background: linear-gradient(${({ theme }) => theme.color.neutral[300]} 0 0) 26px 0 / 1px 100% no-repeat;
`;
