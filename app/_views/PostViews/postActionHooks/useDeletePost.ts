/*
 * Asks for confirmation before it deletes a post, then closes the details pane that showed it. The
 * deletion runs inside the modal's confirmAction, and its outcome decides what onDone does.
 */
import { ModalType, useModal } from 'app/_components/Modals';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { useDeletePost as useDeletePostMutation } from 'app/graphql/hooks/posts/mutations/useDeletePost';
import { useSplitPaneContext } from 'app/navigation/SplitPane/SplitPaneContext';

export function useDeletePost({ post }: { post: SavedPost }) {
  const { deletePost } = useDeletePostMutation();
  const { setShowDetails } = useSplitPaneContext();
  const { openModal } = useModal();

  const openDeletePostModal = () => {
    // Resolves to undefined if the response has no data, which counts as not deleted.
    const confirmAction = async () => (await deletePost({ postId: post.id })).data?.deletePost.deleted;
    openModal(
      ModalType.confirmAction,
      { title: 'Delete post' },
      {
        message: 'Please confirm that you want to delete this post.',
        confirmButtonText: 'Delete post',
        confirmAction,
        // The pane stays open unless the deletion is confirmed by the result.
        onDone: (isDeleted) => {
          if (isDeleted) setShowDetails(false);
        },
      },
    );
  };
  return { openDeletePostModal };
}
