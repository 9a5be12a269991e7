import { type OnCloseCallback, useDrawerContext } from 'app/navigation/DrawerContext';
import { useCallback } from 'react';

const CLOSE_CHECK = 'post-draft';

interface CloseCheck {
  /** Whether the composer can be closed, or replaced by something else, without confirmation. */
  canClose: (isReplaced: boolean) => boolean;
  /** Asks for confirmation, then calls `proceed`. */
  ask: (proceed: () => void) => void;
}

/** Lets the composer ask for confirmation before the drawer closes. A new check replaces the previous one. */
export function useCloseCheck() {
  const { addOnCloseCallback, leaveRightDrawer } = useDrawerContext() ?? {};
  const addCloseCheck = useCallback(
    ({ canClose, ask }: CloseCheck) => {
      const check: OnCloseCallback = (proceed, isReplaced) => {
        // Registers itself again, so that the next attempt to close is checked, too.
        addOnCloseCallback?.(CLOSE_CHECK, check, false);
        if (canClose(isReplaced)) return { shouldClose: true };
        ask(proceed);
        return undefined;
      };
      addOnCloseCallback?.(CLOSE_CHECK, check, false);
    },
    [addOnCloseCallback],
  );

  /** Closes the composer without confirmation. */
  const leaveComposer = () => {
    addOnCloseCallback?.(CLOSE_CHECK, () => undefined, true);
    leaveRightDrawer?.();
  };
  return { addCloseCheck, leaveComposer };
}
