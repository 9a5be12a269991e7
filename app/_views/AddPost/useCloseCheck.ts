import { type OnCloseCallback, useDrawerContext } from 'app/navigation/DrawerContext';
import { useCallback } from 'react';

const CLOSE_CHECK = 'post-draft';

interface CloseCheck {
  /** Whether the composer can go without a question, closed or replaced by something else. */
  canGo: (isReplaced: boolean) => boolean;
  /** Asks the member, whose yes is followed by `leave`. */
  ask: (leave: () => void) => void;
}

/** Has the drawer ask before it closes over what is being written. Each check takes the place of the last one. */
export function useCloseCheck() {
  const drawer = useDrawerContext();
  const addOnCloseCallback = drawer?.addOnCloseCallback;
  const toggleRightDrawer = drawer?.toggleRightDrawer;

  const leaveComposer = useCallback(
    (replace?: () => void) => {
      addOnCloseCallback?.(CLOSE_CHECK, () => undefined, true);
      if (replace) replace();
      else toggleRightDrawer?.({ open: false })();
    },
    [addOnCloseCallback, toggleRightDrawer],
  );

  const addCloseCheck = useCallback(
    ({ canGo, ask }: CloseCheck) => {
      const check: OnCloseCallback = (replace) => {
        if (canGo(replace !== undefined)) return { shouldClose: true };
        // However the question is left, the next attempt asks again.
        addOnCloseCallback?.(CLOSE_CHECK, check, false);
        ask(() => leaveComposer(replace));
        return undefined;
      };
      addOnCloseCallback?.(CLOSE_CHECK, check, false);
    },
    [addOnCloseCallback, leaveComposer],
  );

  return { addCloseCheck, leaveComposer };
}
