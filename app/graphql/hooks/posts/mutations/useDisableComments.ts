/*
 * Binds the mutation that turns a post's comments off to the shared flag hook, which shows
 * `prohibitComments: true` in the cached post before the server answers.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { DisableCommentsMutation, DisableCommentsMutationVariables } from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { usePostFlagMutation } from './usePostFlagMutation';

export const DISABLE_COMMENTS: TypedDocumentNode<DisableCommentsMutation, DisableCommentsMutationVariables> =
  gql`
  ${POST_DETAILS_FIELDS}
  mutation DisableComments($postId: Int!) {
    disableComments(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

/** Turns comments off. The result has no post if it failed. */
export function useDisableComments({ postId }: { postId: number }) {
  // The field name has to match the mutation's root field, because the optimistic response is
  // keyed by it.
  const [disableComments, { loading, error }] = usePostFlagMutation(
    DISABLE_COMMENTS,
    'disableComments',
    postId,
    { prohibitComments: true },
  );
  return { disableComments, loading, error };
}
