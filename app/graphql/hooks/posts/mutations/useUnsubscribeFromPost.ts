/*
 * Passes the unsubscribe mutation and `subscribed: false` to the shared flag hook, which shows the
 * change in a cached post before the server confirms it.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UnsubscribeFromPostMutation,
  UnsubscribeFromPostMutationVariables,
} from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { usePostFlagMutation } from './usePostFlagMutation';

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

export function useUnsubscribeFromPost({ postId }: { postId: number }) {
  // The second argument repeats the mutation's root field and must change along with it, as the
  // optimistic post is stored under that name.
  const [unsubscribeFromPost, { loading, error }] = usePostFlagMutation(
    UNSUBSCRIBE_FROM_POST,
    'unsubscribeFromPost',
    postId,
    { subscribed: false },
  );
  return { unsubscribeFromPost, loading, error };
}
