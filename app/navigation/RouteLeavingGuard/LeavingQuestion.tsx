import ConfirmActionModalBody from 'app/_components/Modals/modalBodies/ConfirmActionModalBody';
import { Modal } from 'app/_components/Modals/NewModal';
import { notifyLeaving } from 'app/_helpers/router/leaveBlockers';
import { useRef } from 'react';

interface LeavingQuestionProps {
  message: string;
  leave: () => void;
  stay: () => void;
}

/** Asks whether unsaved content may be discarded. */
export default function LeavingQuestion({ message, leave, stay }: LeavingQuestionProps) {
  const isLeaving = useRef(false);
  const confirm = () => {
    isLeaving.current = true;
    notifyLeaving();
    leave();
  };
  // Back is asynchronous: the dialog closes before it, which must not count as "stay".
  const close = () => {
    if (!isLeaving.current) stay();
  };
  return (
    <Modal title="Unsaved Content" handleClose={close} depth={0}>
      <ConfirmActionModalBody message={message} confirmAction={confirm} closeModal={close} />
    </Modal>
  );
}
