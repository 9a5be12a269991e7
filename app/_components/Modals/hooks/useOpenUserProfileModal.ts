import { ModalType } from 'app/_components/Modals/ModalType';
import { useModal } from 'app/_components/Modals/useModal';
import { useDrawerContext } from 'app/navigation/DrawerContext';
import { useCallback } from 'react';

/** Opens a member's profile in a dialog. Inside the app shell, a private post can be started from it. */
export function useOpenUserProfileModal() {
  const { openModal } = useModal();
  const toggleRightDrawer = useDrawerContext()?.toggleRightDrawer;
  const openUserProfileModal = useCallback(
    ({ userId }: { userId: number }) => {
      // A deleted author has no profile.
      if (userId) openModal(ModalType.userProfile, { noPadding: true }, { userId, toggleRightDrawer });
    },
    [openModal, toggleRightDrawer],
  );
  return { openUserProfileModal };
}
