import 'app/theme/kitTheme';
import Popover, { type PopoverActions, type PopoverProps } from '@mui/material/Popover';
import { useCloseOnBack } from 'app/_helpers/router/leaveBlockers';
import styled from 'app/theme/styled';
import { type SyntheticEvent, useCallback, useEffect, useRef, useState } from 'react';

/** Closes a menu. Its rows and footer pass the same reason as a click outside the menu. */
export type CloseMenu = (event?: object, reason?: string) => void;

export interface MenuProps extends Omit<PopoverProps, 'open' | 'onClose'> {
  open?: boolean;
  onClose: CloseMenu;
  /** The id of the element that names a menu with only text. A menu of actions doesn't need it. */
  nameId?: string;
}

/** The dark popup of a menu, below its button. */
export function Menu({ open = true, nameId, children, ...rest }: MenuProps) {
  useCloseOnBack(rest.onClose, open);
  const position = useRef<PopoverActions>(null);
  // Rows that load after the menu has opened could push it out of the window.
  const followSize = useCallback((content: HTMLDivElement) => {
    const observer = new ResizeObserver(() => position.current?.updatePosition());
    observer.observe(content);
    return () => observer.disconnect();
  }, []);

  const [opener] = useState(() => document.activeElement);
  useEffect(
    () => () => {
      // Keeps the focus on what the row has opened, such as an editor.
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
      // React events in the menu would bubble to the list row that contains its button.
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
