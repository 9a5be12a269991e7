/*
 * Hangs a Material UI popover from the bottom right corner of a field and fills it with the
 * caller's children. The caller owns the open state; the popover only asks through onClose to be
 * closed. Suspense shows a loader while the children load, and the boundary around it catches a
 * load that fails, so the field itself isn't affected.
 */
import 'app/theme/kitTheme';
import { css } from '@emotion/react';
import Popover from '@mui/material/Popover';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Loader } from 'app/_components/elements/NewLoader';
import { useCloseOnBack } from 'app/_helpers/router/leaveBlockers';
import styled from 'app/theme/styled';
import { type ReactNode, type RefObject, Suspense } from 'react';

interface PickerPopoverProps {
  /**
   * A ref read through a function, because the element doesn't exist yet during the field's first
   * render.
   */
  field: RefObject<HTMLElement | null>;
  isOpen: boolean;
  onClose: () => void;
  label: string;
  /** The size of the panel, so that it doesn't jump while its content loads. */
  size: { width: string; minHeight: string };
  children: ReactNode;
}

/** The dark panel below a field in which a date or time is selected. */
export function PickerPopover({ field, isOpen, onClose, label, size, children }: PickerPopoverProps) {
  // Gets the same handler as the popover, so both ways of closing end alike.
  useCloseOnBack(onClose, isOpen);
  return (
    <Popover
      open={isOpen}
      anchorEl={() => field.current}
      onClose={onClose}
      anchorOrigin={{ vertical: 'bottom', horizontal: 'right' }}
      transformOrigin={{ vertical: 'top', horizontal: 'right' }}
      transitionDuration={{ enter: 350, exit: 0 }}
    >
      <StyledPaperContainer role="dialog" aria-label={label} style={size}>
        <ErrorBoundary>
          <Suspense fallback={<Loader />}>{children}</Suspense>
        </ErrorBoundary>
      </StyledPaperContainer>
    </Popover>
  );
}

const StyledPaperContainer = styled.div`
  display: flow-root;
  position: relative;
  box-sizing: border-box;
  max-width: 100%;
  ${({ theme }) => css`
    background: ${theme.color.neutral[600]};
    color: ${theme.color.white};
  `}
`;
