import type { NotifyPolicy } from '__generated__/globalTypes';
import { usePostContextState } from 'app/_components/Post';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { DraftConflictError } from 'app/graphql/hooks/posts/drafts/DraftConflictError';
import type { CommentInput } from 'app/graphql/hooks/posts/drafts/DraftInput';
import {
  findInputConflicts,
  mergeInput,
  resolveInputConflict,
} from 'app/graphql/hooks/posts/drafts/mergeInput';
import { useDraft } from 'app/graphql/hooks/posts/drafts/useDraft';
import { usePublishPostComment } from 'app/graphql/hooks/posts/mutations/usePublishPostComment';
import type { PostComment } from 'app/graphql/hooks/posts/query/getPostComments';
import { useEffect, useState } from 'react';
import { type CommentContent, hasCommentContentChanged, readContent } from './commentContent';
import { useCommentContent } from './useCommentContent';
import { useCommentError } from './useCommentError';

const doNothing = () => undefined;

/** Edits a published comment. The changes are stored on the device until they are published. */
export function useCommentEdit(comment: PostComment) {
  const { getState: flushEditors } = usePostContextState();
  const { publishPostComment, loading, isUnknown } = usePublishPostComment();
  const showError = useCommentError();
  const { draft } = useDraft({ id: comment.id, isComment: true, onSaved: doNothing, onCheck: doNothing });
  const { queue } = draft;
  const [stored] = useState(() => queue.getUnsaved() as CommentInput | undefined);
  /** The version of the comment that the member's changes are based on. */
  const [base, setBase] = useState<CommentInput['base']>(stored?.base ?? comment.content);
  const toInput = (content: CommentContent, before = base): CommentInput => ({
    kind: 'commentChanges',
    postId: comment.postId,
    content,
    base: before,
  });
  const store = (input: CommentInput) => {
    if (hasCommentContentChanged(comment.content, readContent(input.content))) queue.save(input, 0);
    else void queue.drop();
  };
  const written = useCommentContent(
    () => readContent(stored?.content ?? comment.content),
    (content) => store(toInput(content)),
  );
  /** Changes with each new text, so that its editors remount. */
  const [editorKey, setEditorKey] = useState(0);

  const { replaceContent, readContent: readNewest } = written;
  const apply = (input: CommentInput) => {
    if (input.content.body !== readNewest().body) setEditorKey((key) => key + 1);
    replaceContent(() => readContent(input.content));
    setBase(input.base);
    store(input);
  };
  const applyNewest = useLatest(() => {
    flushEditors();
    apply(mergeInput(toInput(readNewest()), comment));
  });
  // Somebody else may change the comment while it is being edited.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each version
  useEffect(() => applyNewest.current(), [comment.content, applyNewest]);

  /** Resolves to whether the comment was published. */
  const publish = async (notifyPolicy: NotifyPolicy) => {
    flushEditors();
    try {
      const merge = await draft.checkForChanges(toInput(readNewest()), 0);
      const { content } = merge(toInput(readNewest()));
      await publishPostComment({ commentId: comment.id, content, notifyPolicy });
      return true;
    } catch (error) {
      if (!(error instanceof DraftConflictError)) showError(error);
      return false;
    }
  };
  const hasChanged = hasCommentContentChanged(comment.content, written.content);
  return {
    ...written,
    editorKey,
    hasChanged,
    /** Whether somebody else has changed the text, too, so that the member has to choose a version. */
    hasConflict: findInputConflicts(toInput(written.content), comment).length > 0,
    resolveConflict: (choice: { isNewer: boolean }) =>
      apply(resolveInputConflict(toInput(readNewest()), comment.content, choice)),
    publish,
    loading,
    isUnknown,
  };
}
