/*
 * Opens the dialog for moving a saved post and applies its result to the post context. The dialog
 * gets the editor state as it is at that moment and reports the new room and folder through a
 * callback.
 */
import { ModalType, useModal } from 'app/_components/Modals';
import { PostContextActionType } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useCallback } from 'react';

export interface RoomChange {
  roomId: number;
  folderId: number;
  /** Whether the draft was deleted, so that the composer starts a new post. */
  shouldReset?: boolean;
}

/** Opens the dialog that moves a saved post. */
export function useChangeLockedRoom() {
  const { getState, saved, mode, dispatch, resetSaved } = usePostContextState();
  const { openModal } = useModal();
  const changeLockedRoom = useCallback(() => {
    const onRoomChange = ({ roomId, folderId, shouldReset = false }: RoomChange) => {
      // The reset comes first, so that the new room and folder are set on the fresh state and
      // aren't lost with the old one.
      if (shouldReset) {
        resetSaved();
        dispatch({ type: PostContextActionType.resetPostState });
      }
      dispatch({ type: PostContextActionType.setRoomAndFolderIds, roomId, folderId });
    };
    openModal(
      ModalType.changeLockedRoom,
      { noPadding: true },
      { state: getState(), saved, onRoomChange, mode },
    );
  }, [openModal, getState, saved, mode, dispatch, resetSaved]);
  return { changeLockedRoom };
}
