import { type OnCloseCallback, useDrawerContext } from 'app/navigation/DrawerContext';
import { useCallback } from 'react';

const CLOSE_CHECK = 'post-draft';

interface CloseCheck {
  /** Whether the composer can go without a question, closed or replaced by something else. */
  canGo: (isReplaced: boolean) => boolean;
  /** Asks the member, whose yes is followed by `goOn`. */
  ask: (goOn: () => void) => void;
}

/** Has the drawer ask before it closes over what is being written. Each check takes the place of the last one. */
export function useCloseCheck() {
  const { addOnCloseCallback, leaveRightDrawer } = useDrawerContext() ?? {};
  const addCloseCheck = useCallback(
    ({ canGo, ask }: CloseCheck) => {
      const check: OnCloseCallback = (goOn, isReplaced) => {
        // However the question is left, the next attempt asks again.
        addOnCloseCallback?.(CLOSE_CHECK, check, false);
        if (canGo(isReplaced)) return { shouldClose: true };
        ask(goOn);
        return undefined;
      };
      addOnCloseCallback?.(CLOSE_CHECK, check, false);
    },
    [addOnCloseCallback],
  );

  /** Without asking. */
  const leaveComposer = () => {
    addOnCloseCallback?.(CLOSE_CHECK, () => undefined, true);
    leaveRightDrawer?.();
  };
  return { addCloseCheck, leaveComposer };
}
