import { Error as ErrorBox } from 'app/_components/elements/Error';
import { Loader } from 'app/_components/elements/NewLoader';
import { Button } from 'app/_components/FormElements/NewButton';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { type ReactNode, useRef, useState } from 'react';
import { StyledActions } from './StyledActions';

interface ConfirmActionProps {
  message?: ReactNode;
  /** The dialog waits for the result, and stays open if it throws or returns an `error`. */
  confirmAction?: () => unknown;
  /**
   * Called with the result. Not called if the member has closed the dialog before: a late response must not take them
   * away from another page.
   */
  onDone?: (outcome: unknown) => void;
  /** Called after the dialog has closed. */
  cancelAction?: () => void;
  confirmButtonText?: ReactNode;
  cancelButtonText?: ReactNode;
  closeModal: () => void;
}

/** Asks for confirmation before an action, and shows its error. */
export default function ConfirmActionModalBody({
  message,
  confirmAction,
  onDone,
  cancelAction,
  confirmButtonText = 'Confirm',
  cancelButtonText = 'Cancel',
  closeModal,
}: ConfirmActionProps) {
  const [isBusy, setBusy] = useState(false);
  const [error, setError] = useState('');
  const body = useRef<HTMLDivElement>(null);

  const confirm = async () => {
    if (isBusy) return;
    setBusy(true);
    try {
      const outcome = await confirmAction?.();
      if (hasError(outcome)) setError('Error ocurred');
      else if (body.current) {
        closeModal();
        onDone?.(outcome);
      }
    } catch (thrown) {
      setError(thrown instanceof Error ? thrown.message : String(thrown));
    }
    setBusy(false);
  };

  const cancel = () => {
    closeModal();
    cancelAction?.();
  };

  return (
    <StyledBody ref={body} aria-busy={isBusy}>
      {isBusy && <Loader size={40} />}
      {error && <ErrorBox>{error}</ErrorBox>}
      {message && <StyledMessage>{message}</StyledMessage>}
      <StyledActions>
        <Button tertiary width="auto" text={cancelButtonText} onClick={cancel} />
        <Button width="auto" text={confirmButtonText} onClick={() => void confirm()} />
      </StyledActions>
    </StyledBody>
  );
}

function hasError(outcome: unknown) {
  return typeof outcome === 'object' && outcome !== null && 'error' in outcome && Boolean(outcome.error);
}

const StyledBody = styled.div`
  position: relative;
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  width: 25rem;
  max-width: 100%;
`;

const StyledMessage = styled(T6)`
  white-space: pre-line;
  overflow-wrap: anywhere;
`;
