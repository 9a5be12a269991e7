import type { NotifyPolicy } from '__generated__/globalTypes';
import { usePostContextState } from 'app/_components/Post';
import { useDraft } from 'app/graphql/hooks/posts/drafts/useDraft';
import { usePublishPostComment } from 'app/graphql/hooks/posts/mutations/usePublishPostComment';
import type { PostComment } from 'app/graphql/hooks/posts/query/getPostComments';
import { hasCommentContentChanged, readContent } from './commentContent';
import { useCommentContent } from './useCommentContent';
import { useCommentError } from './useCommentError';

const doNothing = () => undefined;

/** Changes a published comment. Until they are published the changes are kept on the device. */
export function useCommentEdit(comment: PostComment) {
  const { getState: flushEditors } = usePostContextState();
  const { publishPostComment, loading, isUnknown } = usePublishPostComment();
  const sayError = useCommentError();
  const { draft } = useDraft({ id: comment.id, isComment: true, onSaved: doNothing });
  const { queue } = draft;
  const written = useCommentContent(
    () => readContent((queue.getUnsaved()?.content as PostComment['content']) ?? comment.content),
    (content) => {
      if (hasCommentContentChanged(comment, content)) queue.save({ kind: 'commentChanges', content }, 0);
      else void queue.drop();
    },
  );

  /** Answers whether the comment has been published. */
  const publish = async (notifyPolicy: NotifyPolicy) => {
    flushEditors();
    try {
      await publishPostComment({ commentId: comment.id, content: written.readContent(), notifyPolicy });
      return true;
    } catch (error) {
      sayError(error);
      return false;
    }
  };
  return {
    ...written,
    hasChanged: hasCommentContentChanged(comment, written.content),
    publish,
    loading,
    isUnknown,
  };
}
