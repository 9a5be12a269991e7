/*
 * Gives the components inside a comment the saved comment, its mode and a way to change that mode.
 * The mode isn't stored here but derived from the global context.
 */
import { CommentContext, ModeTypes } from 'app/_components/Post/CommentContext';
import { useGlobalCommentContext } from 'app/_views/PostViews/PostComments/GlobalCommentContext';
import type { CommentNode } from 'app/graphql/hooks/posts/query/commentTree';
import { type ReactNode, useMemo } from 'react';

export function CommentContextProvider({ comment, children }: { comment: CommentNode; children: ReactNode }) {
  const { activeCommentId, globalMode, openComment, closeComment } = useGlobalCommentContext();
  // The global context has a single active id, so while comment 7 is being edited, comment 8 is in
  // `view` mode.
  const mode = activeCommentId === comment.id ? globalMode : ModeTypes.view;
  const value = useMemo(
    () => ({
      saved: comment,
      mode,
      setCommentMode: (next: ModeTypes) =>
        next === ModeTypes.view ? closeComment() : openComment(comment.id, next),
    }),
    [comment, mode, openComment, closeComment],
  );
  return <CommentContext value={value}>{children}</CommentContext>;
}
