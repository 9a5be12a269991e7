import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import { Glyph } from 'app/_components/Icon/Glyph';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useSnackbar } from 'notistack';
import { type ReactNode, useEffect } from 'react';
import { createPortal } from 'react-dom';
import { StyledBackdrop } from './SnackbarProvider';
import { StyledContainer } from './StyledContainer';

const TRANSITION = 100;

interface SavingToastProps {
  message?: string;
  /** Blocks the page. */
  isBlocking?: boolean;
}

/** Shows a toast while it is mounted, for saving. */
export function SavingToast({ message = 'Saving...', isBlocking = true }: SavingToastProps) {
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  useEffect(() => {
    const key = enqueueSnackbar(message, {
      persist: true,
      transitionDuration: TRANSITION,
      content: (_key, text) => (
        <div>
          <ToastContent>{text}</ToastContent>
        </div>
      ),
    });
    return () => {
      // A toast can't be closed during its opening transition.
      window.setTimeout(() => closeSnackbar(key), TRANSITION + 1);
    };
  }, [message, enqueueSnackbar, closeSnackbar]);
  // Rendered in the body: the saved content is inert, and a backdrop inside it would let clicks through.
  return isBlocking && createPortal(<StyledBackdrop />, document.body);
}

function ToastContent({ children }: { children: ReactNode }) {
  return (
    <StyledContainer width="100%" role="status">
      <T6>{children}</T6>
      <SinnerIcon icon={faSpinner} spin />
    </StyledContainer>
  );
}

const SinnerIcon = styled(Glyph)`
  margin-inline-start: 0.5rem;
  font-size: 1.25rem;
`;
