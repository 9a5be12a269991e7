/*
 * Archives or restores a post after a confirmation, with texts and mutation chosen by its archived
 * flag. The modal gets confirmAction, which changes the post and shows a toast, and onDone, which
 * leaves the post.
 */
import { ModalType, useModal } from 'app/_components/Modals';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { useLeavePost } from 'app/_views/PostViews/useLeavePost';
import { useArchivePost } from 'app/graphql/hooks/posts/mutations/useArchivePost';
import { useUnArchivePost } from 'app/graphql/hooks/posts/mutations/useUnArchivePost';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { useSnackbar } from 'notistack';

export function useToggleArchivePost({ post }: { post: SavedPost }) {
  const { archivePost } = useArchivePost({ postId: post.id });
  const { unArchivePost } = useUnArchivePost({ postId: post.id });
  const leavePost = useLeavePost();
  const { openModal } = useModal();
  const { translate } = useTranslation();
  const { enqueueSnackbar } = useSnackbar();

  const openArchivePostModal = () => {
    const label = translate(post.archived ? 'restore_post' : 'post_archive');
    // A rejected mutation skips the toast, and the rejection reaches the caller of confirmAction.
    const confirmAction = async () => {
      await (post.archived ? unArchivePost() : archivePost());
      enqueueSnackbar(translate(post.archived ? 'post_has_been_unarchived' : 'post_has_been_archived'));
    };
    // The post is the one from the render that opened the modal, so archived still has its value
    // from before the change. Archiving leaves the post, while restoring keeps it open.
    const onDone = () => {
      if (!post.archived) leavePost(post.id);
    };
    const message = `Please confirm that you want to ${post.archived ? 'restore' : 'archive'} this post.`;
    openModal(
      ModalType.confirmAction,
      { title: label },
      { message, confirmButtonText: label, confirmAction, onDone },
    );
  };
  return { openArchivePostModal };
}
