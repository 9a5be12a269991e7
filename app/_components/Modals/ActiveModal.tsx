import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { DialogContext, findHoldIn, useCloseOnBack } from 'app/_helpers/router/leavingPrompts';
import { ComingPage } from 'app/navigation/ComingPage';
import { type ComponentType, Suspense, useState } from 'react';
import { ModalType } from './ModalType';
import { modalMap } from './modalMap';
import { Modal } from './NewModal';
import { type FrameProps, useModal } from './useModal';

export interface ModalEntry {
  id: number;
  modalType: ModalType;
  modalProps: FrameProps;
  modalBodyProps: object;
}

interface ActiveModalProps {
  entry: ModalEntry;
  depth: number;
  onClose: (id: number) => void;
}

// That the other properties fit has been checked where the dialog is opened.
type ModalBody = ComponentType<{ closeModal: () => void }>;
type ModalBodies = { [Type in ModalType]?: unknown };

const doNothing = () => undefined;

/** One dialog of the stack. A body that fails keeps its frame, which then always can be closed. */
export default function ActiveModal({ entry, depth, onClose }: ActiveModalProps) {
  const [hasFailed, setFailed] = useState(false);
  const Body = (modalMap as ModalBodies)[entry.modalType] as ModalBody | undefined;
  const { openModal } = useModal();
  const close = () => onClose(entry.id);
  const leave = () => {
    const unsaved = findHoldIn(entry.id);
    if (!unsaved) return close();
    const confirmAction = () => {
      unsaved.onLeave?.();
      close();
    };
    openModal(
      ModalType.confirmAction,
      { title: 'Unsaved Content' },
      { message: unsaved.message, confirmAction },
    );
  };
  const closable = hasFailed && { permanent: false, fullScreen: false, hideCloseButton: false };
  const frame = { ...entry.modalProps, ...closable };
  // What can't be closed keeps Back from what lies beneath. A framed page has an address of its own, which Back leaves.
  useCloseOnBack(frame.permanent ? doNothing : leave, entry.modalType !== ModalType.iframe);
  return (
    <Modal {...frame} handleClose={leave} depth={depth}>
      <DialogContext value={entry.id}>
        <ErrorBoundary onError={setFailed}>
          <Suspense fallback={<div />}>
            {Body ? <Body {...entry.modalBodyProps} closeModal={close} /> : <ComingPage />}
          </Suspense>
        </ErrorBoundary>
      </DialogContext>
    </Modal>
  );
}
