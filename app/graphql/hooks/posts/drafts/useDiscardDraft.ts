/*
 * Reads the current record from the server before deleting, because a cached one could still say
 * "draft" after another device has published it. Only a record that is still a draft is deleted.
 * In the other cases local saving is stopped instead.
 */
import { useApolloClient } from '@apollo/client/react';
import { useDeletePost } from 'app/graphql/hooks/posts/mutations/useDeletePost';
import { useDeletePostComment } from 'app/graphql/hooks/posts/mutations/useDeletePostComment';
import { GET_POST } from 'app/graphql/hooks/posts/query/getPost';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSnackbar } from 'notistack';
import { useCallback } from 'react';
import { listComments } from './findDraft';
import { endDraft } from './openDraft';

interface DraftIds {
  postId: number;
  /** Only for the draft of a comment. */
  commentId?: number;
}

/**
 * Deletes a draft, but not if another device has published it in the meantime: then a toast says so. Resolves to
 * whether the draft is gone.
 */
export function useDiscardDraft() {
  const client = useApolloClient();
  const { deletePost } = useDeletePost();
  const { deletePostComment } = useDeletePostComment();
  const { enqueueSnackbar } = useSnackbar();
  const explanation = useTranslate({ id: 'published_draft_kept' });

  return useCallback(
    async ({ postId, commentId }: DraftIds) => {
      const isComment = commentId !== undefined;
      const query = { query: GET_POST, variables: { postId }, fetchPolicy: 'network-only' as const };
      const current = isComment
        ? (await listComments(client, postId))?.find(({ id }) => id === commentId)
        : (await client.query(query)).data?.getPost;
      // A missing record and one marked as deleted both count as gone, so the result is true
      // without another delete request.
      const isGone = !current || current.deleted;
      if (!isGone && current.draft) {
        await (isComment ? deletePostComment({ commentId }) : deletePost({ postId }));
        return true;
      }
      // Drops what is still queued, which could otherwise be sent to a published or deleted
      // record. The isComment flag matters because a post and a comment can have the same id.
      endDraft(commentId ?? postId, { isComment });
      if (!isGone) enqueueSnackbar(explanation);
      return isGone;
    },
    [client, deletePost, deletePostComment, enqueueSnackbar, explanation],
  );
}
