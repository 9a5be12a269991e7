import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { type Close, DialogContext, useLeaveOnBack } from 'app/_helpers/router/leaveBlockers';
import { type ComponentType, Suspense, useState } from 'react';
import { FormGuard } from './FormGuard';
import { ModalType } from './ModalType';
import { modalMap } from './modalMap';
import { Modal } from './NewModal';
import { useLeaveDialog } from './useLeaveDialog';
import type { FrameProps } from './useModal';
import { useOtherPage } from './useOtherPage';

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

// The types of the other props are checked where the dialog is opened.
type ModalBody = ComponentType<{ closeModal: () => void }>;

const stay: Close = (proceed) => proceed?.();

/** An open dialog. If its body throws, the dialog stays, and can always be closed. */
export default function ActiveModal({ entry, depth, onClose }: ActiveModalProps) {
  const [hasFailed, setFailed] = useState(false);
  const Body = modalMap[entry.modalType] as ModalBody;
  const close = () => onClose(entry.id);
  const leave = useLeaveDialog(entry.id, close);
  const closable = hasFailed && { permanent: false, fullScreen: false, hideCloseButton: false };
  const frame = { ...entry.modalProps, ...closable };
  // For a permanent dialog, Back does nothing. For an iframe, Back navigates inside it.
  useLeaveOnBack(frame.permanent ? stay : leave, entry.modalType !== ModalType.iframe);
  useOtherPage(() => {
    // The idle dialog stays open on every page.
    if (!frame.permanent && entry.modalType !== ModalType.autoLogout) close();
  });
  return (
    <Modal {...frame} handleClose={() => leave()} depth={depth}>
      <DialogContext value={entry.id}>
        <ErrorBoundary onError={setFailed}>
          <Suspense fallback={<div />}>
            <FormGuard>
              <Body {...entry.modalBodyProps} closeModal={close} />
            </FormGuard>
          </Suspense>
        </ErrorBoundary>
      </DialogContext>
    </Modal>
  );
}
