import { ModalType, useModal } from 'app/_components/Modals';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { type OnCloseCallback, useDrawerContext } from 'app/navigation/DrawerContext';
import { useEffect } from 'react';
import { hasWritten } from './hasWritten';
import { CLOSE_CHECK } from './useAddOnDraftCloseConfirmModal';

/** Asks before the drawer closes over a text that has no draft on the server yet. */
export function useConfirmLosingText() {
  const { saved, getState, preFilledPost } = usePostContextState();
  const { openModal } = useModal();
  const drawer = useDrawerContext();
  const addOnCloseCallback = drawer?.addOnCloseCallback;
  const toggleRightDrawer = drawer?.toggleRightDrawer;
  const message = useTranslate({ id: 'unsaved_changes_label' });
  const latest = useLatest({ getState, preFilledPost });
  const hasDraft = Boolean(saved);

  useEffect(() => {
    if (hasDraft || !addOnCloseCallback || !toggleRightDrawer) return;
    const ask: OnCloseCallback = (replace) => {
      if (!hasWritten(latest.current.getState(), latest.current.preFilledPost)) return { shouldClose: true };
      // However the question is left, the next attempt asks again.
      addOnCloseCallback(CLOSE_CHECK, ask, false);
      const leave = () => {
        addOnCloseCallback(CLOSE_CHECK, () => undefined, true);
        if (replace) replace();
        else toggleRightDrawer({ open: false })();
      };
      openModal(ModalType.confirmAction, { title: 'Unsaved Content' }, { message, confirmAction: leave });
      return undefined;
    };
    addOnCloseCallback(CLOSE_CHECK, ask, false);
  }, [hasDraft, addOnCloseCallback, toggleRightDrawer, openModal, message, latest]);
}
