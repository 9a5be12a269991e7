/*
 * Removes a post's bookmark on the server and returns the trigger with its loading and error
 * state.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { UnBookmarkPostMutation, UnBookmarkPostMutationVariables } from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';

export const UN_BOOKMARK_POST: TypedDocumentNode<UnBookmarkPostMutation, UnBookmarkPostMutationVariables> =
  gql`
  ${POST_DETAILS_FIELDS}
  mutation UnBookmarkPost($postId: Int!) {
    unBookmarkPost(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

export function useUnBookmarkPost({ postId }: { postId: number }) {
  // `postId` is bound to the hook, so the trigger takes no arguments. The cached post is updated
  // from the server's result, not in advance.
  const [unBookmarkPost, { loading, error }] = useMutation(UN_BOOKMARK_POST, { variables: { postId } });
  return { unBookmarkPost, loading, error };
}
