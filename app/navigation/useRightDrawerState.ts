import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useCallback, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import {
  type DrawerContextValue,
  type DrawerHandler,
  isFocusMove,
  type OnCloseCallback,
  type RightDrawerRequest,
  type RightDrawerType,
} from './DrawerContext';

const CLOSED = { isOpen: false, type: null as RightDrawerType | null, props: {}, request: 0 };

/**
 * The state of the right drawer: its content, and the callbacks that run before it closes. `onToggle` is called each
 * time the drawer opens or closes.
 */
export function useRightDrawerState(onToggle: DrawerHandler) {
  const [drawer, setDrawer] = useState(CLOSED);
  const latest = useLatest(drawer);
  const beforeClosing = useRef(new Map<string, { callback: OnCloseCallback; shouldClose: boolean }>());
  const latestOnToggle = useLatest(onToggle);

  /** Whether the drawer may close right away. Otherwise its content asks the member, and then calls `proceed`. */
  const mayClose = useCallback((proceed: () => void, isReplaced = false) => {
    const asked = [...beforeClosing.current.values()];
    beforeClosing.current.clear();
    const answers = asked.map(
      ({ callback, shouldClose }) => callback(proceed, isReplaced)?.shouldClose || shouldClose,
    );
    return answers.length === 0 || answers.some(Boolean);
  }, []);

  const leaveRightDrawer = useCallback<DrawerContextValue['leaveRightDrawer']>(
    (proceed, ask = (leave) => leave()) => {
      const leave = () => {
        // The callbacks belong to the old content.
        beforeClosing.current.clear();
        const close = () => setDrawer((previous) => ({ ...previous, isOpen: false }));
        if (!proceed) return close();
        // While the content is mounted, it may still block the navigation that follows.
        flushSync(close);
        proceed();
      };
      if (mayClose(leave)) ask(leave);
    },
    [mayClose],
  );

  const toggleRightDrawer = useCallback(
    ({ open, type, drawerProps = {} }: RightDrawerRequest): DrawerHandler =>
      (event) => {
        if (isFocusMove(event)) return;
        latestOnToggle.current(event);
        const { isOpen, type: heldType } = latest.current;
        const isSwitching = isOpen && type !== undefined && type !== heldType;
        if (!isSwitching && !(open ?? !isOpen)) {
          leaveRightDrawer();
          return;
        }
        if (type === undefined) {
          setDrawer((previous) => ({ ...previous, isOpen: true }));
          return;
        }
        const show = () => {
          beforeClosing.current.clear();
          setDrawer(({ request }) => ({ isOpen: true, type, props: drawerProps, request: request + 1 }));
        };
        if (!isOpen || mayClose(show, true)) show();
      },
    [latest, latestOnToggle, mayClose, leaveRightDrawer],
  );

  const addOnCloseCallback = useCallback((id: string, callback: OnCloseCallback, shouldClose: boolean) => {
    beforeClosing.current.delete(id);
    beforeClosing.current.set(id, { callback, shouldClose });
  }, []);

  return {
    isRightDrawerOpen: drawer.isOpen,
    rightDrawerType: drawer.type,
    rightDrawerProps: drawer.props,
    rightDrawerRequest: drawer.request,
    toggleRightDrawer,
    leaveRightDrawer,
    addOnCloseCallback,
  };
}
