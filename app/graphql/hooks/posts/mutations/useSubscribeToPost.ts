/*
 * Hands the subscribe mutation and `subscribed: true` to the shared flag hook, so a cached post
 * shows as subscribed before the server's answer.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SubscribeToPostMutation, SubscribeToPostMutationVariables } from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { usePostFlagMutation } from './usePostFlagMutation';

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
  // The name passed must be the mutation's root field, since the shared hook puts the optimistic
  // post under that key.
  const [subscribeToPost, { loading, error }] = usePostFlagMutation(
    SUBSCRIBE_TO_POST,
    'subscribeToPost',
    postId,
    { subscribed: true },
  );
  return { subscribeToPost, loading, error };
}
