/*
 * Gives components a callback that opens a post in a dialog without padding and stays the same
 * while `openModal` does.
 */
import { ModalType } from 'app/_components/Modals/ModalType';
import { useModal } from 'app/_components/Modals/useModal';
import { useCallback } from 'react';

export function useOpenPostModal() {
  const { openModal } = useModal();
  const openPostModal = useCallback(
    ({ postId }: { postId: number }) => openModal(ModalType.viewPost, { noPadding: true }, { postId }),
    [openModal],
  );
  return { openPostModal };
}
