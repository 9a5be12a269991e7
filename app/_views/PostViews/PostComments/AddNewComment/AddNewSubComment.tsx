import { ModeTypes } from 'app/_views/PostViews/PostComments/CommentContext';
import { useGlobalCommentContext } from 'app/_views/PostViews/PostComments/GlobalCommentContext';
import { AddNewComment } from './AddNewComment';

/** The composer, shown while the member replies to this comment. */
export function AddNewSubComment({ commentId }: { commentId: number }) {
  const { activeCommentId, globalMode } = useGlobalCommentContext();
  return activeCommentId === commentId && globalMode === ModeTypes.add && <AddNewComment inner />;
}
