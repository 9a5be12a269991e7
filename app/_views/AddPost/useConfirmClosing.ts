/*
 * Connects a test for unsaved input with the close check of the drawer. Without input the drawer
 * closes at once, otherwise confirming the dialog closes it.
 */
import { ModalType, useModal } from 'app/_components/Modals';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useEffect } from 'react';
import { useCloseCheck } from './useCloseCheck';

/** Asks for confirmation before the drawer closes, or shows something else, and loses unsaved input. */
export function useConfirmClosing(hasInput: () => boolean, isActive = true) {
  const { openModal } = useModal();
  const { addCloseCheck } = useCloseCheck();
  const message = useTranslate({ id: 'unsaved_changes_label' });
  // Callers may pass a new function on each render. The ref keeps the check up to date without
  // registering it again.
  const latest = useLatest(hasInput);

  useEffect(() => {
    if (!isActive) return;
    addCloseCheck({
      canClose: () => !latest.current(),
      ask: (leave) =>
        openModal(ModalType.confirmAction, { title: 'Unsaved Content' }, { message, confirmAction: leave }),
    });
  }, [isActive, addCloseCheck, openModal, message, latest]);
}
