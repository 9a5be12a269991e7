/*
 * Builds the edit and delete entries for one comment and passes them to the shared menu button.
 * Neither entry changes the comment by itself: editing switches the mode in the comment's context,
 * and deleting opens a modal.
 */
import { faTrashCan } from '@fortawesome/free-regular-svg-icons/faTrashCan';
import { faPen } from '@fortawesome/free-solid-svg-icons/faPen';
import { MoreButton } from 'app/_components/Buttons';
import { ModeTypes, useOwnComment } from 'app/_views/PostViews/PostComments/CommentContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useDeleteComment } from './useDeleteComment';

/** The menu of a comment. It is the same for everybody, since the server checks the permissions. */
export function CommentMoreButton() {
  const { saved, setCommentMode } = useOwnComment();
  // Called here and not in the click handler, because it is a hook. The handler gets just the
  // function that opens the modal.
  const { openDeleteCommentModal } = useDeleteComment({ comment: saved });
  const items = [
    {
      id: 'editComment',
      label: <Translate id="edit_comment" />,
      icon: faPen,
      onClick: () => setCommentMode(ModeTypes.edit),
    },
    {
      id: 'deleteComment',
      label: <Translate id="delete_comment" />,
      icon: faTrashCan,
      onClick: openDeleteCommentModal,
    },
  ];
  return (
    <div>
      <MoreButton items={items} />
    </div>
  );
}
