import { gql, type TypedDocumentNode } from '@apollo/client';
import type { DisableCommentsMutation, DisableCommentsMutationVariables } from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useCachedPost } from 'app/graphql/hooks/posts/query/useCachedPost';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';

export const DISABLE_COMMENTS: TypedDocumentNode<DisableCommentsMutation, DisableCommentsMutationVariables> =
  gql`
  ${POST_DETAILS_FIELDS}
  mutation DisableComments($postId: Int!) {
    disableComments(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

/** Turns comments off. The result has no post if it failed. */
export function useDisableComments({ postId }: { postId: number }) {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(DISABLE_COMMENTS);
  const readPost = useCachedPost(postId);
  const disableComments = useCallback(() => {
    const post = readPost();
    return mutate({
      variables: { postId },
      optimisticResponse: post && { disableComments: { ...post, prohibitComments: true } },
    });
  }, [mutate, postId, readPost]);
  return { disableComments, loading, error };
}
