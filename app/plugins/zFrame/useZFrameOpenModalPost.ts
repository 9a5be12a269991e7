/*
 * Loads the post that a message names and then picks what to open: the author's profile for a
 * profile post, an error for a deleted post, otherwise the post dialog. Requests share a counter,
 * so that only the newest one has a visible result.
 */
import { ModalType, useModal } from 'app/_components/Modals';
import { useOpenUserProfileModal } from 'app/_components/Modals/hooks';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { toInteger } from 'app/_helpers/toInteger';
import { useLazyPost } from 'app/graphql/hooks/posts/query/useLazyPost';
import { useRef } from 'react';
import { useZFrame } from './useZFrame';
import { ZFrameAction } from './ZFrameAction';

/** Lets an embedded page open a post in a dialog. */
export function useZFrameOpenModalPost() {
  const { getPost } = useLazyPost();
  const { openModal } = useModal();
  const { openUserProfileModal } = useOpenUserProfileModal();
  const { enqueueError } = useErrorSnackbar();
  // The number of the newest request. If post 5 is request 1 and post 8 is request 2, a late
  // answer for post 5 finds 1 !== 2 and is dropped, as is its error.
  const latest = useRef(0);

  const open = async (postId: number) => {
    latest.current += 1;
    const request = latest.current;
    try {
      const post = (await getPost({ postId })).getPost;
      if (request !== latest.current) return;
      // Checked before `deleted`, so a deleted profile post still opens the profile.
      if (post.form?.type === 'profile') openUserProfileModal({ userId: post.user.id });
      else if (post.deleted) enqueueError('Post has been deleted');
      else openModal(ModalType.viewPost, { noPadding: true }, { postId });
    } catch (error) {
      if (request === latest.current) enqueueError((error as Error).message);
    }
  };
  useZFrame<{ value?: number | string }>(ZFrameAction.openModalPost, ({ e }) => {
    const postId = toInteger(e.data.value);
    if (postId) void open(postId);
  });
}
