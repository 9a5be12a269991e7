/*
 * Gives the legacy dialogs the same box, unsaved input guard and Back handling as the newer ones.
 * Whichever way the dialog is left, it ends by dispatching hideModal, since the Redux store
 * decides whether it is shown.
 */
import { hideModal } from 'app/_actions/modalActions';
import { Button } from 'app/_components/FormElements/NewButton';
import { DialogContext, useLeaveOnBack } from 'app/_helpers/router/leaveBlockers';
import type { LegacyModalProps } from 'app/_reducers/modalReducer';
import type { LegacyDispatch } from 'app/_reducers/reducers';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { FormGuard } from './FormGuard';
import { Modal } from './NewModal';
import { useLeaveDialog } from './useLeaveDialog';
import { useOtherPage } from './useOtherPage';

interface ModalWrapperProps extends Omit<LegacyModalProps, 'body' | 'style'> {
  children: ReactNode;
}

/** The depth of the legacy dialog. Only one is open at a time, and no other dialog has this number. */
const LEGACY_DIALOG = 0;

/** The dialog box of the legacy screens, with one button below the content. */
export default function ModalWrapper({
  title,
  showButton = true,
  buttonText = '',
  buttonFunc,
  buttonDisabled = false,
  closeBehavior,
  children,
}: ModalWrapperProps) {
  const dispatch = useDispatch<LegacyDispatch>();
  const close = () => {
    closeBehavior?.();
    dispatch(hideModal());
  };
  // The button doesn't run closeBehavior, which belongs to leaving without pressing it. A promise
  // from buttonFunc isn't awaited, but if the function throws, the dialog stays open.
  const press = () => {
    buttonFunc?.();
    dispatch(hideModal());
  };
  // The close button, the backdrop and Back go through leave, which can ask about unsaved input
  // first. A page change calls close directly.
  const leave = useLeaveDialog(LEGACY_DIALOG, close);
  useLeaveOnBack(leave, true);
  useOtherPage(close);
  return (
    <Modal
      title={title}
      handleClose={() => leave()}
      depth={0}
      container={document.getElementById('modals')}
      keepOnEscape
    >
      <StyledBody>
        <DialogContext value={LEGACY_DIALOG}>
          <FormGuard>{children}</FormGuard>
        </DialogContext>
        {showButton && <Button center text={buttonText} disabled={buttonDisabled} onClick={press} />}
      </StyledBody>
    </Modal>
  );
}

/**
 * The 3rem are the side paddings, 0.5rem of the modal and 1rem of the box on each side. A window
 * 20rem wide thus gives 17rem instead of 25rem.
 */
const StyledBody = styled.div`
  display: flex;
  flex-direction: column;
  gap: 1rem;
  min-width: min(25rem, calc(100vw - 3rem));
  text-align: start;
`;
