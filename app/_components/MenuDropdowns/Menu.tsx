import 'app/theme/kitTheme';
import Popover, { type PopoverActions, type PopoverProps } from '@mui/material/Popover';
import { useCloseOnBack } from 'app/_helpers/router/leavingPrompts';
import styled from 'app/theme/styled';
import { type SyntheticEvent, useCallback, useEffect, useRef, useState } from 'react';

/** Closes a menu. Its rows and footer give the reason that a click beside the menu gives. */
export type CloseMenu = (event?: object, reason?: string) => void;

export interface MenuProps extends Omit<PopoverProps, 'open' | 'onClose'> {
  open?: boolean;
  onClose: CloseMenu;
  /** The element that names a menu to read in; one with things to do is named by its rows. */
  nameId?: string;
}

/** The dark pop-up that menus stand in, below the button that opened it. */
export function Menu({ open = true, nameId, children, ...rest }: MenuProps) {
  useCloseOnBack(rest.onClose, open);
  const position = useRef<PopoverActions>(null);
  // Rows that arrive after the menu has opened may push its end out of the window.
  const followSize = useCallback((content: HTMLDivElement) => {
    const observer = new ResizeObserver(() => position.current?.updatePosition());
    observer.observe(content);
    return () => observer.disconnect();
  }, []);

  const [opener] = useState(() => document.activeElement);
  useEffect(
    () => () => {
      // What a row has opened, such as an editor, keeps the focus.
      if (opener instanceof HTMLElement && document.activeElement === document.body) opener.focus();
    },
    [opener],
  );

  return (
    <StyledPopover
      open={open}
      disableRestoreFocus
      action={position}
      anchorOrigin={{ vertical: 'bottom', horizontal: 'left' }}
      transitionDuration={0}
      slotProps={{ paper: nameId ? { role: 'dialog', 'aria-labelledby': nameId } : {} }}
      // A menu in a list's row belongs to the row, but what happens in the menu isn't meant for the row.
      onClick={stopPropagation}
      onKeyDown={stopPropagation}
      {...rest}
    >
      <div ref={followSize}>{children}</div>
    </StyledPopover>
  );
}

const stopPropagation = (event: SyntheticEvent) => event.stopPropagation();

const StyledPopover = styled(Popover)`
  z-index: 14000;
  .MuiPopover-paper {
    border-radius: 0.375rem;
    background: ${({ theme }) => theme.color.neutral[600]};
    box-shadow: ${({ theme }) => theme.shadow.big};
    color: ${({ theme }) => theme.color.white};
  }
`;
