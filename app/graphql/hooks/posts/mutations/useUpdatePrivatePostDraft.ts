/*
 * Saves the content and recipients of a private post draft through a GraphQL mutation that answers
 * with the shared post detail fields, and wraps it in a hook with loading and error state.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  UpdatePrivatePostDraftMutation,
  UpdatePrivatePostDraftMutationVariables,
  UpdatePrivatePostInput,
} from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useCallback } from 'react';

export const UPDATE_PRIVATE_POST_DRAFT: TypedDocumentNode<
  UpdatePrivatePostDraftMutation,
  UpdatePrivatePostDraftMutationVariables
> = gql`
  ${POST_DETAILS_FIELDS}
  mutation UpdatePrivatePostDraft($input: UpdatePrivatePostInput!) {
    updatePrivatePostDraft(input: $input) {
      ...postDetailsFields
    }
  }
`;

export function useUpdatePrivatePostDraft() {
  const [mutate, { loading, error }] = useMutation(UPDATE_PRIVATE_POST_DRAFT);
  // Callers may save part of a draft: a call with just `postId` and `recipientEmails` passes the
  // other two fields on as undefined. Properties outside these four aren't sent.
  const updatePrivatePostDraft = useCallback(
    ({ postId, content, recipientUserIds, recipientEmails }: UpdatePrivatePostInput) =>
      mutate({ variables: { input: { postId, content, recipientUserIds, recipientEmails } } }),
    [mutate],
  );
  return { updatePrivatePostDraft, loading, error };
}
