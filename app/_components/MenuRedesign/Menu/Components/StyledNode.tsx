import type { MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import { useFrameDrawers } from 'app/navigation/DrawerContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { memo } from 'react';
import type { MenuRow } from './menuRows';
import { ButtonNode, CategoryNode, LinkNode } from './NodeTypes';

interface StyledNodeProps {
  row: MenuRow;
  isSelected: boolean;
  toggle: (id: string, isOpen: boolean) => void;
}

/** The place of one row; inside a category a line runs along it. */
export const StyledNode = memo(function StyledNode({ row, isSelected, toggle }: StyledNodeProps) {
  const { isMenuConditionalStyleVisible } = useFrameDrawers();
  const isNested = isMenuConditionalStyleVisible && row.parent !== undefined;
  return (
    <StyledRow>
      {isNested && <StyledNestingLine />}
      <TreeNode {...row} isSelected={isSelected} toggle={toggle} />
    </StyledRow>
  );
});

function TreeNode({ item, parent, isOpen, isSelected, toggle }: Omit<StyledNodeProps, 'row'> & MenuRow) {
  switch (item.__typename) {
    case 'Link':
      return <LinkNode item={item} parent={parent} isSelected={isSelected} />;
    case 'Category':
      return <CategoryNode item={item} isOpen={isOpen} toggle={toggle} />;
    case 'ClearButton':
      return <ButtonNode>{item.value}</ButtonNode>;
    default:
      return <PlainNode {...item} />;
  }
}

const PlainNode = ({ value }: MenuTreeItem) => <T6>{value}</T6>;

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
