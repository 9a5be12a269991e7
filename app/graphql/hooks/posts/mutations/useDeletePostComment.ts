/*
 * Deletes a comment on the server, then brings two local places in line with the result: the
 * cached thread and the open draft. Both steps run in the mutation's `update`, so neither happens
 * before the server's result is there.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { DeletePostCommentMutation, DeletePostCommentMutationVariables } from '__generated__/operations';
import { endDraft } from 'app/graphql/hooks/posts/drafts/openDraft';
import { COMMENT_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/commentDetailsFields';
import { updateThread } from 'app/graphql/hooks/posts/updateThread';
import { useCallback } from 'react';

export const DELETE_POST_COMMENT: TypedDocumentNode<
  DeletePostCommentMutation,
  DeletePostCommentMutationVariables
> = gql`
  ${COMMENT_DETAILS_FIELDS}
  mutation DeletePostComment($commentId: Int!) {
    deletePostComment(commentId: $commentId) {
      ...commentDetailsFields
    }
  }
`;

/** Deletes a comment or discards a draft. Replies to it stay. */
export function useDeletePostComment() {
  const [mutate, { loading, error }] = useMutation(DELETE_POST_COMMENT, {
    update: (cache, { data }) => {
      const comment = data?.deletePostComment;
      if (!comment) return;
      // The spread comes first, so `deleted` is true in the thread whatever value the server's
      // copy carries.
      updateThread(cache, { ...comment, deleted: true });
      // `isComment` marks the id as a comment's. The hooks for posts call `endDraft` without it.
      endDraft(comment.id, { isComment: true });
    },
  });
  const deletePostComment = useCallback(
    ({ commentId }: DeletePostCommentMutationVariables) => mutate({ variables: { commentId } }),
    [mutate],
  );
  return { deletePostComment, loading, error };
}
