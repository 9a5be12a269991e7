import { gql, type TypedDocumentNode } from '@apollo/client';
import type { UnlikeCommentMutation, UnlikeCommentMutationVariables } from '__generated__/operations';
import { useCachedComment } from 'app/graphql/hooks/posts/query/useCachedComment';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { withLike } from './withLike';

export const UNLIKE_COMMENT: TypedDocumentNode<UnlikeCommentMutation, UnlikeCommentMutationVariables> = gql`
  mutation UnlikeComment($commentId: Int!) {
    unlikeComment(commentId: $commentId) {
      id
      totalLikes
      likedByMe
    }
  }
`;

/** Takes the like of a comment back at once; a refusal restores it and says so. */
export function useUnlikeComment({ id, postId }: { id: number; postId: number }) {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(UNLIKE_COMMENT);
  const readComment = useCachedComment({ id, postId });
  const unlikeComment = useCallback(() => {
    const comment = readComment();
    return mutate({
      variables: { commentId: id },
      optimisticResponse: comment && { unlikeComment: withLike(comment, -1) },
    });
  }, [id, mutate, readComment]);
  return { unlikeComment, loading, error };
}
