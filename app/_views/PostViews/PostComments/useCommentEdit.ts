import type { NotifyPolicy } from '__generated__/globalTypes';
import { usePostContextState } from 'app/_components/Post';
import { useDraft } from 'app/graphql/hooks/posts/drafts/useDraft';
import { usePublishPostComment } from 'app/graphql/hooks/posts/mutations/usePublishPostComment';
import type { PostComment } from 'app/graphql/hooks/posts/query/getPostComments';
import { useCallback, useEffect, useState } from 'react';
import { type CommentContent, hasCommentContentChanged, readContent } from './commentContent';
import { useCommentContent } from './useCommentContent';
import { useCommentError } from './useCommentError';

const doNothing = () => undefined;

/** Edits a published comment. The changes are stored on the device until they are published. */
export function useCommentEdit(comment: PostComment) {
  const { getState: flushEditors } = usePostContextState();
  const { publishPostComment, loading, isUnknown } = usePublishPostComment();
  const sayError = useCommentError();
  const { draft } = useDraft({ id: comment.id, isComment: true, onSaved: doNothing });
  const { queue } = draft;
  const [kept] = useState(() => queue.getUnsaved() as KeptChanges | undefined);
  /** The version of the comment that the member's changes are based on. */
  const [base, setBase] = useState(kept?.base ?? comment.content);
  const keep = (content: CommentContent, madeTo = base) => {
    if (hasCommentContentChanged(comment.content, content))
      queue.save({ kind: 'commentChanges', content, base: madeTo }, 0);
    else void queue.drop();
  };
  const written = useCommentContent(() => readContent(kept?.content ?? comment.content), keep);
  /** Changes with each new text, so that its editors remount. */
  const [textNumber, setTextNumber] = useState(0);

  const { replaceContent, readContent: readNewest } = written;
  const takeNewer = useCallback(
    (newer: PostComment['content']) => {
      replaceContent(() => readContent(newer));
      setTextNumber((number) => number + 1);
      setBase(newer);
      void queue.drop();
    },
    [replaceContent, queue],
  );
  const isNewer = hasCommentContentChanged(base, readContent(comment.content));
  useEffect(() => {
    if (!isNewer) return;
    flushEditors();
    // If the member hasn't changed anything, the editor switches to the newer version.
    if (!hasCommentContentChanged(base, readNewest())) takeNewer(comment.content);
  }, [isNewer, base, comment, flushEditors, readNewest, takeNewer]);

  /** Resolves to whether the comment was published. */
  const publish = async (notifyPolicy: NotifyPolicy) => {
    flushEditors();
    try {
      await publishPostComment({ commentId: comment.id, content: readNewest(), notifyPolicy });
      return true;
    } catch (error) {
      sayError(error);
      return false;
    }
  };
  const hasChanged = hasCommentContentChanged(comment.content, written.content);
  return {
    ...written,
    textNumber,
    hasChanged,
    /** Whether somebody else has changed the comment, too, so that the member has to choose a version. */
    isShared: isNewer && hasChanged,
    chooseText: (choice: { isNewer: boolean }) => {
      if (choice.isNewer) return takeNewer(comment.content);
      setBase(comment.content);
      keep(readNewest(), comment.content);
    },
    publish,
    loading,
    isUnknown,
  };
}

type KeptChanges = Record<'content' | 'base', PostComment['content'] | undefined>;
