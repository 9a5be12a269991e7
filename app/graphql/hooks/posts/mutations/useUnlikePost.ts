import { gql, type TypedDocumentNode } from '@apollo/client';
import type { UnlikePostMutation, UnlikePostMutationVariables } from '__generated__/operations';
import { useCachedPost } from 'app/graphql/hooks/posts/query/useCachedPost';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { withLike } from './withLike';

export const UNLIKE_POST: TypedDocumentNode<UnlikePostMutation, UnlikePostMutationVariables> = gql`
  mutation UnlikePost($postId: Int!) {
    unlikePost(postId: $postId) {
      id
      totalLikes
      likedByMe
    }
  }
`;

/** Takes the like of a post back at once; a refusal restores it and says so. */
export function useUnlikePost({ id }: { id: number }) {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(UNLIKE_POST);
  const readPost = useCachedPost(id);
  const unlikePost = useCallback(() => {
    const post = readPost();
    return mutate({
      variables: { postId: id },
      optimisticResponse: post && { unlikePost: withLike(post, -1) },
    });
  }, [id, mutate, readPost]);
  return { unlikePost, loading, error };
}
