import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SubscribeToPostMutation, SubscribeToPostMutationVariables } from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useCachedPost } from 'app/graphql/hooks/posts/query/useCachedPost';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';

export const SUBSCRIBE_TO_POST: TypedDocumentNode<SubscribeToPostMutation, SubscribeToPostMutationVariables> =
  gql`
  ${POST_DETAILS_FIELDS}
  mutation SubscribeToPost($postId: Int!) {
    subscribeToPost(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

/** Subscribes to a post. The member is notified of its comments and changes. */
export function useSubscribeToPost({ postId }: { postId: number }) {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(SUBSCRIBE_TO_POST);
  const readPost = useCachedPost(postId);
  const subscribeToPost = useCallback(() => {
    const post = readPost();
    return mutate({
      variables: { postId },
      optimisticResponse: post && { subscribeToPost: { ...post, subscribed: true } },
    });
  }, [mutate, postId, readPost]);
  return { subscribeToPost, loading, error };
}
