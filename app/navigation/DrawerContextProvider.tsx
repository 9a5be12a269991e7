/*
 * Joins the sidebar's state, the right drawer's state and the header's click handling into one
 * context value. The two drawers are linked here: the right drawer's hook receives a callback that
 * closes the sidebar and ends the blur. Requests to open the right drawer can also come over the
 * message bus.
 */
import { ModalType, useModal } from 'app/_components/Modals';
import { type ReactNode, useCallback, useEffect, useMemo } from 'react';
import { useBlurContext } from './BlurContext';
import { DrawerContext, type DrawerContextValue, type DrawerHandler, RightDrawerType } from './DrawerContext';
import { BusMessageType, useMessageBus } from './MessageBusContext';
import { useRightDrawerState } from './useRightDrawerState';
import { useSidebarState } from './useSidebarState';

const QUESTIONS = {
  invite: {
    message: 'You are in the middle of sending your invites.\nDo you want close your invite screen.',
    confirmButtonText: 'Yes, close invite screen',
  },
  post: {
    message: 'You have in the middle of creating your post.\nDo you want to close your post creation?',
    confirmButtonText: 'Yes, close new post',
  },
};

/** Provides the state of both drawers: the menu on the left and the composer on the right. */
export function DrawerContextProvider({ children }: { children: ReactNode }) {
  const { openModal } = useModal();
  const { setIsRightDrawerBlurred } = useBlurContext();
  const { message } = useMessageBus();
  const sidebar = useSidebarState();
  const { isMobile, toggleSidebar } = sidebar;

  // `toggleSidebar(false)` only builds a handler, so the second call with the event is what closes
  // the sidebar.
  const onToggle = useCallback<DrawerHandler>(
    (event) => {
      toggleSidebar(false)(event);
      setIsRightDrawerBlurred(false);
    },
    [toggleSidebar, setIsRightDrawerBlurred],
  );
  const rightDrawer = useRightDrawerState(onToggle);
  const { isRightDrawerOpen, rightDrawerType, toggleRightDrawer, leaveRightDrawer } = rightDrawer;

  // Components without access to this context open the drawer with a bus message. The empty object
  // takes the place of a control's event.
  useEffect(() => {
    if (message?.type === BusMessageType.openDrawer) toggleRightDrawer(message.params)({});
  }, [message, toggleRightDrawer]);

  const handleHeaderNavClickAction = useCallback<DrawerContextValue['handleHeaderNavClickAction']>(
    (event, action) => {
      // Only on mobile does a header action cover the drawer. Otherwise it runs at once and the
      // drawer stays open.
      if (!isRightDrawerOpen || !isMobile) return action(event);
      // Both `addPost` and `draftPost` get the question about the post.
      const question = rightDrawerType === RightDrawerType.addUser ? QUESTIONS.invite : QUESTIONS.post;
      leaveRightDrawer(
        () => action(event),
        (leave) => openModal(ModalType.confirmAction, {}, { ...question, confirmAction: leave }),
      );
    },
    [isRightDrawerOpen, isMobile, rightDrawerType, leaveRightDrawer, openModal],
  );

  // The values below serve as the memo's dependencies, so the hooks must return the same keys in
  // the same order on each render.
  const drawers = { ...sidebar, ...rightDrawer, handleHeaderNavClickAction };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the object is new on each render, its values aren't
  const value = useMemo(() => drawers, Object.values(drawers));
  return <DrawerContext value={value}>{children}</DrawerContext>;
}
