/*
 * Runs the mutation that features a post and returns its trigger with the loading and error state.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { FeaturePostMutation, FeaturePostMutationVariables } from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';

export const FEATURE_POST: TypedDocumentNode<FeaturePostMutation, FeaturePostMutationVariables> = gql`
  ${POST_DETAILS_FIELDS}
  mutation FeaturePost($postId: Int!) {
    featurePost(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

export function useFeaturePost({ postId }: { postId: number }) {
  // The variables are bound here, so callers need no arguments. Without an optimistic response,
  // the cached post changes when the server answers.
  const [featurePost, { loading, error }] = useMutation(FEATURE_POST, { variables: { postId } });
  return { featurePost, loading, error };
}
