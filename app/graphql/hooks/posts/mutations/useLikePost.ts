import { gql, type TypedDocumentNode } from '@apollo/client';
import type { LikePostMutation, LikePostMutationVariables } from '__generated__/operations';
import { useCachedPost } from 'app/graphql/hooks/posts/query/useCachedPost';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { withLike } from './withLike';

export const LIKE_POST: TypedDocumentNode<LikePostMutation, LikePostMutationVariables> = gql`
  mutation LikePost($postId: Int!) {
    likePost(postId: $postId) {
      id
      totalLikes
      likedByMe
    }
  }
`;

/** Likes the post at once on screen; a refusal takes the like back and says so. */
export function useLikePost({ id }: { id: number }) {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(LIKE_POST);
  const readPost = useCachedPost(id);
  const likePost = useCallback(() => {
    const post = readPost();
    return mutate({
      variables: { postId: id },
      optimisticResponse: post && { likePost: withLike(post, 1) },
    });
  }, [id, mutate, readPost]);
  return { likePost, loading, error };
}
