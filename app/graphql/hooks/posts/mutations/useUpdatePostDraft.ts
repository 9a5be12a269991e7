/*
 * Saves changes to an unpublished post through a GraphQL mutation that answers with the shared
 * post detail fields, and wraps it in a hook with loading and error state.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  UpdatePostDraftMutation,
  UpdatePostDraftMutationVariables,
  UpdatePostInput,
} from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useCallback } from 'react';

export const UPDATE_POST_DRAFT: TypedDocumentNode<UpdatePostDraftMutation, UpdatePostDraftMutationVariables> =
  gql`
  ${POST_DETAILS_FIELDS}
  mutation UpdatePostDraft($input: UpdatePostInput!) {
    updatePostDraft(input: $input) {
      ...postDetailsFields
    }
  }
`;

export function useUpdatePostDraft() {
  const [mutate, { loading, error }] = useMutation(UPDATE_POST_DRAFT);
  // Only these four fields go into the input, so other properties of the caller's object aren't
  // sent. The callback changes only when `mutate` does.
  const updatePostDraft = useCallback(
    ({ postId, folderId, content, roomId }: UpdatePostInput) =>
      mutate({ variables: { input: { postId, folderId, content, roomId } } }),
    [mutate],
  );
  return { updatePostDraft, loading, error };
}
