/*
 * Takes back the member's like of one comment. The lowered count shows at once from an optimistic
 * result, which the server's values then replace.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { UnlikeCommentMutation, UnlikeCommentMutationVariables } from '__generated__/operations';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { optimisticLike } from './optimisticLike';

/**
 * Selects the same three fields as the like mutation, so both update the same parts of the cached
 * comment.
 */
export const UNLIKE_COMMENT: TypedDocumentNode<UnlikeCommentMutation, UnlikeCommentMutationVariables> = gql`
  mutation UnlikeComment($commentId: Int!) {
    unlikeComment(commentId: $commentId) {
      id
      totalLikes
      likedByMe
    }
  }
`;

/** Removes the like of a comment, with an optimistic update. */
export function useUnlikeComment({ id }: { id: number }) {
  const [mutate, { loading, error, client }] = useMutationWithOptimisticResponse(UNLIKE_COMMENT);
  // The cached comment is read on each call. `-1` is the step for the like count.
  const unlikeComment = useCallback(
    () =>
      mutate({
        variables: { commentId: id },
        optimisticResponse: {
          unlikeComment: optimisticLike(client.cache, { __typename: 'PostComment', id }, -1),
        },
      }),
    [client, id, mutate],
  );
  return { unlikeComment, loading, error };
}
