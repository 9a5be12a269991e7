import { gql, type TypedDocumentNode } from '@apollo/client';
import type { EnableCommentsMutation, EnableCommentsMutationVariables } from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useCachedPost } from 'app/graphql/hooks/posts/query/useCachedPost';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';

export const ENABLE_COMMENTS: TypedDocumentNode<EnableCommentsMutation, EnableCommentsMutationVariables> =
  gql`
  ${POST_DETAILS_FIELDS}
  mutation EnableComments($postId: Int!) {
    enableComments(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

/** Turns comments on again. The result has no post if it failed. */
export function useEnableComments({ postId }: { postId: number }) {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(ENABLE_COMMENTS);
  const readPost = useCachedPost(postId);
  const enableComments = useCallback(() => {
    const post = readPost();
    return mutate({
      variables: { postId },
      optimisticResponse: post && { enableComments: { ...post, prohibitComments: false } },
    });
  }, [mutate, postId, readPost]);
  return { enableComments, loading, error };
}
