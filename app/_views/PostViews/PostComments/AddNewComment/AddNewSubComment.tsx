import { ModeTypes } from 'app/_views/PostViews/PostComments/CommentContext';
import { useGlobalCommentContext } from 'app/_views/PostViews/PostComments/GlobalCommentContext';
import { AddNewComment } from './AddNewComment';

/** The composer, while the member answers this comment. */
export function AddNewSubComment({ commentId }: { commentId: number }) {
  const { activeCommentId, globalMode } = useGlobalCommentContext();
  return activeCommentId === commentId && globalMode === ModeTypes.add && <AddNewComment inner />;
}
