/*
 * Counterpart of the hook that turns comments off: it passes its own mutation and
 * `prohibitComments: false` to the shared flag hook, which handles the optimistic update.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { EnableCommentsMutation, EnableCommentsMutationVariables } from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { usePostFlagMutation } from './usePostFlagMutation';

export const ENABLE_COMMENTS: TypedDocumentNode<EnableCommentsMutation, EnableCommentsMutationVariables> =
  gql`
  ${POST_DETAILS_FIELDS}
  mutation EnableComments($postId: Int!) {
    enableComments(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

/** Turns comments on again. The result has no post if it failed. */
export function useEnableComments({ postId }: { postId: number }) {
  // `'enableComments'` must stay equal to the root field in the document, or the optimistic
  // response wouldn't fit the mutation.
  const [enableComments, { loading, error }] = usePostFlagMutation(
    ENABLE_COMMENTS,
    'enableComments',
    postId,
    { prohibitComments: false },
  );
  return { enableComments, loading, error };
}
