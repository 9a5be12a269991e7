/*
 * Returns a function that looks for unsaved input in one dialog and either closes it at once or
 * first opens a confirmation above it.
 */
import { type Close, findBlockerInDialog } from 'app/_helpers/router/leaveBlockers';
import { ModalType } from './ModalType';
import { useModal } from './useModal';

/** Closes a dialog, after a question if unsaved input would be lost. */
export function useLeaveDialog(dialog: number, close: () => void): Close {
  const { openModal } = useModal();
  return (proceed) => {
    // Searched at each attempt to leave, since input can be entered or saved after the render.
    const unsaved = findBlockerInDialog(dialog);
    const confirmAction = () => {
      // The blocker's `onLeave` runs while the dialog is still open; `proceed` comes last, after
      // the closing.
      unsaved?.onLeave?.();
      close();
      proceed?.();
    };
    if (!unsaved) return confirmAction();
    const { message } = unsaved;
    openModal(ModalType.confirmAction, { title: 'Unsaved Content' }, { message, confirmAction });
  };
}
