import { useCallback } from 'react';
import { ModalType } from '../ModalType';
import { useModal } from '../useModal';

/** Opens a post in a dialog. */
export function useOpenPostModal() {
  const { openModal } = useModal();
  const openPostModal = useCallback(
    ({ postId }: { postId: number }) => openModal(ModalType.viewPost, { noPadding: true }, { postId }),
    [openModal],
  );
  return { openPostModal };
}
