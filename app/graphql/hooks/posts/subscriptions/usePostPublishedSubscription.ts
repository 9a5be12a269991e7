import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type { PostPublishedSubscription, PostPublishedSubscriptionVariables } from '__generated__/operations';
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

/** Keeps the open post up to date. Each event updates its record in the cache. */
export function usePostPublishedSubscription({ postId }: { postId: number }) {
  const { data, loading, error } = useSubscription(POST_PUBLISHED, { variables: { postId } });
  return { data, loading, error };
}
