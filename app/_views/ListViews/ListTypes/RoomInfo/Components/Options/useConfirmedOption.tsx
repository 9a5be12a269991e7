import type { PhraseId } from '__generated__/phrases';
import { ModalType, useModal } from 'app/_components/Modals';
import { serverPhrase, Translate } from 'app/graphql/hooks/settings/TranslationContext';

interface Question {
  /** As the server names the option. */
  label: string;
  message?: PhraseId;
  /** The dialog waits for it, and shows why it has failed. */
  confirmAction: () => unknown;
}

/** Asks before an option is carried out. */
export function useConfirmedOption({ label, message, confirmAction }: Question) {
  const { openModal } = useModal();
  return () =>
    void openModal(
      ModalType.confirmAction,
      { title: <Translate id={serverPhrase(label)} /> },
      { message: message && <Translate id={message} />, confirmAction },
    );
}
