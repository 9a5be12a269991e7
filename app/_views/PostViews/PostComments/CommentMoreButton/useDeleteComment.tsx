/*
 * Deletes a comment after confirmation, then closes the reply or edit that was open on it.
 */
import { ModalType, useModal } from 'app/_components/Modals';
import { useGlobalCommentContext } from 'app/_views/PostViews/PostComments/GlobalCommentContext';
import { useDeletePostComment } from 'app/graphql/hooks/posts/mutations/useDeletePostComment';
import type { PostComment } from 'app/graphql/hooks/posts/query/getPostComments';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';

export function useDeleteComment({ comment }: { comment: PostComment }) {
  const { activeCommentId, closeComment } = useGlobalCommentContext();
  const { deletePostComment } = useDeletePostComment();
  const { openModal } = useModal();

  const openDeleteCommentModal = () => {
    const label = <Translate id="delete_comment" />;
    // Resolves to undefined if the response has no data, which `onDone` treats like a comment that
    // wasn't deleted.
    const confirmAction = async () =>
      (await deletePostComment({ commentId: comment.id })).data?.deletePostComment.deleted;
    openModal(
      ModalType.confirmAction,
      { title: label },
      {
        message: 'Please confirm that you want to delete this comment.',
        confirmButtonText: label,
        confirmAction,
        onDone: (isDeleted) => {
          // Deleting comment 7 leaves a reply to comment 9 open. If 7 itself is being edited,
          // `isEnded` skips the question about unsaved changes, which have nothing left to apply
          // to.
          if (isDeleted && activeCommentId === comment.id) closeComment({ isEnded: true });
        },
      },
    );
  };
  return { openDeleteCommentModal };
}
