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

/** Opens the composer with content. Also works from a dialog, which closes first. */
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
    // Closes the dialog first, since the open composer may ask about unsaved input.
    closeModal();
    if (toggleRightDrawer) toggleRightDrawer(request)(event);
    else sendBusMessage({ type: BusMessageType.openDrawer, params: request });
  };
}
