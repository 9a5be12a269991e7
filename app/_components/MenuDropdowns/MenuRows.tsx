import KitMenuList, { type MenuListProps } from '@mui/material/MenuList';
import styled from 'app/theme/styled';
import type { CloseMenu } from './Menu';

/** The rows of a menu of actions. The arrow keys move between them, and Tab leaves the menu. */
export function MenuRows({ onClose, ...list }: MenuListProps & { onClose: CloseMenu }) {
  return (
    <StyledRows
      autoFocus
      onKeyDown={(event) => {
        if (event.key !== 'Tab') return;
        event.preventDefault();
        onClose(event, 'tabKeyDown');
      }}
      {...list}
    />
  );
}

const StyledRows = styled(KitMenuList)`
  padding: 0;
  outline: none;
`;
