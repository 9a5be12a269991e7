/*
 * Sends a like for one post. A provisional result computed from the cache stands in until the
 * server's count and flag replace it.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { LikePostMutation, LikePostMutationVariables } from '__generated__/operations';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { optimisticLike } from './optimisticLike';

export const LIKE_POST: TypedDocumentNode<LikePostMutation, LikePostMutationVariables> = gql`
  mutation LikePost($postId: Int!) {
    likePost(postId: $postId) {
      id
      totalLikes
      likedByMe
    }
  }
`;

/** Likes a post, with an optimistic update. */
export function useLikePost({ id }: { id: number }) {
  const [mutate, { loading, error, client }] = useMutationWithOptimisticResponse(LIKE_POST);
  // Reads the cache at the time of the call. The `1` is the step for the like count, where the
  // unlike hook passes `-1`.
  const likePost = useCallback(
    () =>
      mutate({
        variables: { postId: id },
        optimisticResponse: { likePost: optimisticLike(client.cache, { __typename: 'Post', id }, 1) },
      }),
    [client, id, mutate],
  );
  return { likePost, loading, error };
}
