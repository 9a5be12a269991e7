/*
 * Approves a post and gets its full record back, which Apollo Client merges into the cached post
 * by its id. Components that read the post then update on their own.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { ApprovePostMutation, ApprovePostMutationVariables } from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';

export const APPROVE_POST: TypedDocumentNode<ApprovePostMutation, ApprovePostMutationVariables> = gql`
  ${POST_DETAILS_FIELDS}
  mutation ApprovePost($postId: Int!) {
    approvePost(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

/** Approves a pending post, which then appears in its room. */
export function useApprovePost({ postId }: { postId: number }) {
  // The id is preset, so callers can run the mutation without arguments. No list is changed here.
  const [approvePost, { loading, error }] = useMutation(APPROVE_POST, { variables: { postId } });
  return { approvePost, loading, error };
}
