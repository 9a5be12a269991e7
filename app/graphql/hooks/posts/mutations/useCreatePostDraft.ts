/*
 * Creates a post draft from a folder id and content, and adds the returned record to the cached
 * list of drafts.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  CreatePostDraftMutation,
  CreatePostDraftMutationVariables,
  CreatePostInput,
} from '__generated__/operations';
import { addToDrafts } from 'app/graphql/hooks/posts/draftsList';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useCallback } from 'react';

export const CREATE_POST_DRAFT: TypedDocumentNode<CreatePostDraftMutation, CreatePostDraftMutationVariables> =
  gql`
  ${POST_DETAILS_FIELDS}
  mutation CreatePostDraft($input: CreatePostInput!) {
    createPostDraft(input: $input) {
      ...postDetailsFields
    }
  }
`;

/** Creates a post draft in a folder. It appears in the member's list of drafts. */
export function useCreatePostDraft() {
  const [mutate, { loading, error }] = useMutation(CREATE_POST_DRAFT, {
    // Writes the row together with the mutation's result, so the list doesn't need a refetch.
    update: (cache, { data }) => {
      if (data) addToDrafts(cache, data.createPostDraft);
    },
  });
  // Resolves to the whole mutation result, so callers read the record from `data.createPostDraft`.
  // Only the two named fields are sent.
  const createPostDraft = useCallback(
    ({ folderId, content }: CreatePostInput) => mutate({ variables: { input: { folderId, content } } }),
    [mutate],
  );
  return { createPostDraft, loading, error };
}
