import { hideModal } from 'app/_actions/modalActions';
import { Button } from 'app/_components/FormElements/NewButton';
import { useCloseOnBack } from 'app/_helpers/router/leavingPrompts';
import type { LegacyModalProps } from 'app/_reducers/modalReducer';
import type { LegacyDispatch } from 'app/_reducers/reducers';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { Modal } from './NewModal';

interface ModalWrapperProps extends Omit<LegacyModalProps, 'body' | 'style'> {
  children: ReactNode;
}

/** The frame of the older screens' dialogs: the app's own, with one button below the body. */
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
  const press = () => {
    buttonFunc?.();
    dispatch(hideModal());
  };
  useCloseOnBack(close, true);
  return (
    <Modal
      title={title}
      handleClose={close}
      depth={0}
      container={document.getElementById('modals')}
      keepOnEscape
    >
      <StyledBody>
        {children}
        {showButton && <Button center text={buttonText} disabled={buttonDisabled} onClick={press} />}
      </StyledBody>
    </Modal>
  );
}

const StyledBody = styled.div`
  display: flex;
  flex-direction: column;
  gap: 1rem;
  min-width: min(25rem, calc(100vw - 3rem));
  text-align: start;
`;
