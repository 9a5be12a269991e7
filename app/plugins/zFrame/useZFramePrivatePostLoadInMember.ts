/*
 * Converts a message of an embedded page into the drawer's format for a prefilled private post and
 * opens the right drawer with it. The message itself sends nothing.
 */
import { AddPostType } from 'app/_components/Post/AddPostType';
import { RightDrawerType, useAppDrawers } from 'app/navigation/DrawerContext';
import { useZFrame } from './useZFrame';
import { ZFrameAction } from './ZFrameAction';

/**
 * These names are the message format that embedded pages use, so renaming one here would lose its
 * value.
 */
interface PrivateMessage {
  sendingTo?: { user_id: number; display_user_name: string; user_avatar_src?: string }[];
  title?: string;
  body?: string;
}

/** Lets an embedded page start a private post, which the member can edit, send or discard. */
export function useZFramePrivatePostLoadInMember() {
  const { toggleRightDrawer } = useAppDrawers();
  useZFrame<PrivateMessage>(ZFrameAction.sendPrivateMessage, ({ e }) => {
    // A field missing from the message becomes an empty list or empty text, so the drawer opens
    // even without recipients.
    const { sendingTo = [], title = '', body = '' } = e.data;
    const preFilledPost = {
      privatePostRecipients: sendingTo.map(({ user_id, display_user_name, user_avatar_src }) => ({
        id: user_id,
        displayName: display_user_name,
        avatarSrc: user_avatar_src,
      })),
      content: { title, form: { body: { name: 'body', value: body } } },
    };
    const drawerProps = { type: AddPostType.Private, preFilledPost };
    // toggleRightDrawer returns a function, and the last pair of parentheses calls it to open the
    // drawer.
    toggleRightDrawer({ open: true, type: RightDrawerType.addPost, drawerProps })();
  });
}
