import type { PhraseId } from '__generated__/phrases';
import { ModalType, useModal } from 'app/_components/Modals';
import { serverPhrase, Translate } from 'app/graphql/hooks/settings/TranslationContext';

interface Question {
  /** The option's label, as sent by the server. */
  label: string;
  message?: PhraseId;
  /** The dialog waits for the returned promise and shows its error. */
  confirmAction: () => unknown;
  /** Called after the action, unless the member has closed the dialog before. */
  onDone?: () => void;
}

/** Asks for confirmation before an option runs. */
export function useConfirmedOption({ label, message, ...actions }: Question) {
  const { openModal } = useModal();
  return () =>
    void openModal(
      ModalType.confirmAction,
      { title: <Translate id={serverPhrase(label)} /> },
      { message: message && <Translate id={message} />, ...actions },
    );
}
