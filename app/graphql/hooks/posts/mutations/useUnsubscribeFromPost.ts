import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UnsubscribeFromPostMutation,
  UnsubscribeFromPostMutationVariables,
} from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useCachedPost } from 'app/graphql/hooks/posts/query/useCachedPost';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';

export const UNSUBSCRIBE_FROM_POST: TypedDocumentNode<
  UnsubscribeFromPostMutation,
  UnsubscribeFromPostMutationVariables
> = gql`
  ${POST_DETAILS_FIELDS}
  mutation UnsubscribeFromPost($postId: Int!) {
    unsubscribeFromPost(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

/** Unsubscribes from a post. */
export function useUnsubscribeFromPost({ postId }: { postId: number }) {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(UNSUBSCRIBE_FROM_POST);
  const readPost = useCachedPost(postId);
  const unsubscribeFromPost = useCallback(() => {
    const post = readPost();
    return mutate({
      variables: { postId },
      optimisticResponse: post && { unsubscribeFromPost: { ...post, subscribed: false } },
    });
  }, [mutate, postId, readPost]);
  return { unsubscribeFromPost, loading, error };
}
