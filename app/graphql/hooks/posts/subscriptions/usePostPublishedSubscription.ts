import { gql, type TypedDocumentNode } from '@apollo/client';
import { useApolloClient, useSubscription } from '@apollo/client/react';
import type { PostPublishedSubscription, PostPublishedSubscriptionVariables } from '__generated__/operations';
import { closeLostPosts } from 'app/graphql/hooks/posts/closeLostPosts';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';

export const POST_PUBLISHED: TypedDocumentNode<
  PostPublishedSubscription,
  PostPublishedSubscriptionVariables
> = gql`
  ${POST_DETAILS_FIELDS}
  subscription PostPublished($postId: Int!) {
    postPublished(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

/**
 * Keeps the open post up to date. Each event updates its record in the cache. An error means that the member can no
 * longer read the post.
 */
export function usePostPublishedSubscription({ postId }: { postId: number }) {
  const client = useApolloClient();
  const { data, loading, error } = useSubscription(POST_PUBLISHED, {
    variables: { postId },
    onError: () => closeLostPosts(client),
  });
  return { data, loading, error };
}
