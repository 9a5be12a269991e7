/*
 * Takes back the member's like of one post, with a provisional result from the cache until the
 * server's count and flag arrive.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { UnlikePostMutation, UnlikePostMutationVariables } from '__generated__/operations';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { optimisticLike } from './optimisticLike';

export const UNLIKE_POST: TypedDocumentNode<UnlikePostMutation, UnlikePostMutationVariables> = gql`
  mutation UnlikePost($postId: Int!) {
    unlikePost(postId: $postId) {
      id
      totalLikes
      likedByMe
    }
  }
`;

/** Removes the like of a post, with an optimistic update. */
export function useUnlikePost({ id }: { id: number }) {
  const [mutate, { loading, error, client }] = useMutationWithOptimisticResponse(UNLIKE_POST);
  // Identifies the post by type name and id to find its cached record, and passes `-1` as the
  // change. The callback is rebuilt when `id` changes, so it can't act on an earlier post.
  const unlikePost = useCallback(
    () =>
      mutate({
        variables: { postId: id },
        optimisticResponse: { unlikePost: optimisticLike(client.cache, { __typename: 'Post', id }, -1) },
      }),
    [client, id, mutate],
  );
  return { unlikePost, loading, error };
}
