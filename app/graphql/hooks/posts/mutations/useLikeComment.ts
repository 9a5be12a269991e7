import { gql, type TypedDocumentNode } from '@apollo/client';
import type { LikeCommentMutation, LikeCommentMutationVariables } from '__generated__/operations';
import { useCachedComment } from 'app/graphql/hooks/posts/query/useCachedComment';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { withLike } from './withLike';

export const LIKE_COMMENT: TypedDocumentNode<LikeCommentMutation, LikeCommentMutationVariables> = gql`
  mutation LikeComment($commentId: Int!) {
    likeComment(commentId: $commentId) {
      id
      totalLikes
      likedByMe
    }
  }
`;

/** Likes the comment at once on screen; a refusal takes the like back and says so. */
export function useLikeComment({ id, postId }: { id: number; postId: number }) {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(LIKE_COMMENT);
  const readComment = useCachedComment({ id, postId });
  const likeComment = useCallback(() => {
    const comment = readComment();
    return mutate({
      variables: { commentId: id },
      optimisticResponse: comment && { likeComment: withLike(comment, 1) },
    });
  }, [id, mutate, readComment]);
  return { likeComment, loading, error };
}
