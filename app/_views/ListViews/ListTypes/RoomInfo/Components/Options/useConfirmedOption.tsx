import { ModalType, useModal } from 'app/_components/Modals';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';

interface Question {
  /** The phrases of its title and its text. */
  label: string;
  message?: string;
  /** The dialog waits for it, and shows why it has failed. */
  confirmAction: () => unknown;
}

/** Asks before an option is carried out. */
export function useConfirmedOption({ label, message, confirmAction }: Question) {
  const { openModal } = useModal();
  return () =>
    void openModal(
      ModalType.confirmAction,
      { title: <Translate id={label} /> },
      { message: message && <Translate id={message} />, confirmAction },
    );
}
