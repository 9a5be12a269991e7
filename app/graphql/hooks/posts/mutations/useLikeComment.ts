/*
 * Sends a like for one comment and shows it at once through an optimistic result built from the
 * cached comment.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { LikeCommentMutation, LikeCommentMutationVariables } from '__generated__/operations';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { optimisticLike } from './optimisticLike';

/**
 * The `id` lets Apollo match the result to the cached comment and merge the new count and flag
 * into it.
 */
export const LIKE_COMMENT: TypedDocumentNode<LikeCommentMutation, LikeCommentMutationVariables> = gql`
  mutation LikeComment($commentId: Int!) {
    likeComment(commentId: $commentId) {
      id
      totalLikes
      likedByMe
    }
  }
`;

/** Likes a comment, with an optimistic update. */
export function useLikeComment({ id }: { id: number }) {
  const [mutate, { loading, error, client }] = useMutationWithOptimisticResponse(LIKE_COMMENT);
  // The optimistic like is worked out on each call, not during render, so it starts from what the
  // cache holds then.
  const likeComment = useCallback(
    () =>
      mutate({
        variables: { commentId: id },
        optimisticResponse: {
          likeComment: optimisticLike(client.cache, { __typename: 'PostComment', id }, 1),
        },
      }),
    [client, id, mutate],
  );
  return { likeComment, loading, error };
}
