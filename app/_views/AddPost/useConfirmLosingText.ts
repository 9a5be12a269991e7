import { ModalType, useModal } from 'app/_components/Modals';
import { useInFlightAttachments } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { hasWritten } from 'app/_components/Post/PostContext/hasWritten';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useEffect } from 'react';
import { useCloseCheck } from './useCloseCheck';

/** Asks for confirmation before the drawer closes and loses text or files that aren't saved as a draft. */
export function useConfirmLosingText() {
  const { saved, getState, preFilledPost } = usePostContextState();
  const { openModal } = useModal();
  const { addCloseCheck } = useCloseCheck();
  const message = useTranslate({ id: 'unsaved_changes_label' });
  const isUploading = useInFlightAttachments()?.hasPendingFileUploads;
  const canGo = useLatest(() => !isUploading && !hasWritten(getState(), preFilledPost));
  const hasDraft = Boolean(saved);

  useEffect(() => {
    if (hasDraft) return;
    addCloseCheck({
      canGo: () => canGo.current(),
      ask: (leave) =>
        openModal(ModalType.confirmAction, { title: 'Unsaved Content' }, { message, confirmAction: leave }),
    });
  }, [hasDraft, addCloseCheck, openModal, message, canGo]);
}
