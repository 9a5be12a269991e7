import { useModal } from 'app/_components/Modals';
import type { AddPostType } from 'app/_components/Post/AddPostType';
import type { PreFilledPost } from 'app/_components/Post/PostContext/types';
import type { SyntheticEvent } from 'react';
import {
  type DrawerContextValue,
  type RightDrawerRequest,
  RightDrawerType,
  useDrawerContext,
} from './DrawerContext';
import { BusMessageType, useMessageBus } from './MessageBusContext';

interface Composition {
  type: AddPostType;
  preFilledPost: PreFilledPost;
}

/** Opens the composer with something in it, also from a dialog, which closes over it. */
export function useOpenComposer(passedToggle?: DrawerContextValue['toggleRightDrawer']) {
  const toggleRightDrawer = useDrawerContext()?.toggleRightDrawer ?? passedToggle;
  const { sendBusMessage } = useMessageBus();
  const { closeModal } = useModal();
  return (composition: Composition, event: SyntheticEvent) => {
    const request: RightDrawerRequest = {
      open: true,
      type: RightDrawerType.addPost,
      drawerProps: composition,
    };
    // First, because the composer that is open may have a question of its own.
    closeModal();
    if (toggleRightDrawer) toggleRightDrawer(request)(event);
    else sendBusMessage({ type: BusMessageType.openDrawer, params: request });
  };
}
