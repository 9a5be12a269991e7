import { useDrawerContext } from 'app/navigation/DrawerContext';
import { useCallback } from 'react';
import { ModalType } from '../ModalType';
import { useModal } from '../useModal';

/** Opens a member's profile, from which a private post to them can be written where there is a drawer for it. */
export function useOpenUserProfileModal() {
  const { openModal } = useModal();
  const toggleRightDrawer = useDrawerContext()?.toggleRightDrawer;
  const openUserProfileModal = useCallback(
    ({ userId }: { userId: number }) => {
      // An author who is gone has none.
      if (userId) openModal(ModalType.userProfile, { noPadding: true }, { userId, toggleRightDrawer });
    },
    [openModal, toggleRightDrawer],
  );
  return { openUserProfileModal };
}
