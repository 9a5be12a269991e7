/*
 * Runs the mutation that ends a post's featured state, as the reverse of the feature hook.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { UnFeaturePostMutation, UnFeaturePostMutationVariables } from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';

export const UN_FEATURE_POST: TypedDocumentNode<UnFeaturePostMutation, UnFeaturePostMutationVariables> = gql`
  ${POST_DETAILS_FIELDS}
  mutation UnFeaturePost($postId: Int!) {
    unFeaturePost(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

export function useUnFeaturePost({ postId }: { postId: number }) {
  // There is no optimistic response here: the returned post details reach the cache once the
  // server has answered, and `loading` covers the time until then.
  const [unFeaturePost, { loading, error }] = useMutation(UN_FEATURE_POST, { variables: { postId } });
  return { unFeaturePost, loading, error };
}
