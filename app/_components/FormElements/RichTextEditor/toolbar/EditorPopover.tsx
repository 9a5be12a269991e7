/*
 * Shows a popup's content in a Material UI popover, centred below its anchor. It has no closed
 * state: the parent mounts it to open it, and has to unmount it when onClose is called.
 */
import 'app/theme/kitTheme';
import Popover from '@mui/material/Popover';
import { useCloseOnBack } from 'app/_helpers/router/leaveBlockers';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';

interface EditorPopoverProps {
  title: string;
  /**
   * CommandButton takes this from the ref of its button, which is set by then, because the popover
   * is only rendered after a click.
   */
  anchor: Element | null;
  onClose: () => void;
  children: ReactNode;
}

/** The dark panel for the editor's menus and forms. */
export function EditorPopover({ title, anchor, onClose, children }: EditorPopoverProps) {
  useCloseOnBack(onClose, true);
  return (
    <Popover
      open
      anchorEl={anchor}
      onClose={onClose}
      anchorOrigin={{ vertical: 'bottom', horizontal: 'center' }}
      transformOrigin={{ vertical: 'top', horizontal: 'center' }}
      transitionDuration={150}
      // The editor restores the caret itself.
      disableRestoreFocus
    >
      <StyledSurface role="dialog" aria-label={title}>
        {children}
      </StyledSurface>
    </Popover>
  );
}

const StyledSurface = styled.div`
  box-sizing: border-box;
  min-width: 16.625rem;
  background: ${({ theme }) => theme.color.neutral[600]};
  color: ${({ theme }) => theme.color.white};
  font-family: ${({ theme }) => theme.font.family};
`;
