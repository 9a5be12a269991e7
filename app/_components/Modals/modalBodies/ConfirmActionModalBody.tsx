interface ConfirmActionProps {
  message: string;
  confirmAction?: () => void;
  closeModal: () => void;
}

export default function ConfirmActionModalBody({ message, confirmAction, closeModal }: ConfirmActionProps) {
  return (
    <>
      <p>{message}</p>
      <button type="button" onClick={closeModal}>
        Cancel
      </button>
      <button type="button" onClick={confirmAction}>
        Confirm
      </button>
    </>
  );
}
