/*
 * Creates a comment draft and resolves to its record. Unlike the hooks that create post drafts, it
 * unwraps the mutation's result and leaves the list of drafts alone.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  CreateCommentInput,
  CreatePostCommentDraftMutation,
  CreatePostCommentDraftMutationVariables,
} from '__generated__/operations';
import { COMMENT_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/commentDetailsFields';
import { useCallback } from 'react';

export const CREATE_POST_COMMENT_DRAFT: TypedDocumentNode<
  CreatePostCommentDraftMutation,
  CreatePostCommentDraftMutationVariables
> = gql`
  ${COMMENT_DETAILS_FIELDS}
  mutation CreatePostCommentDraft($input: CreateCommentInput!) {
    createPostCommentDraft(input: $input) {
      ...commentDetailsFields
    }
  }
`;

/** Creates a comment draft on the server. Returns it with the id that later saves need. */
export function useCreatePostCommentDraft() {
  const [mutate, { loading, error }] = useMutation(CREATE_POST_COMMENT_DRAFT);
  // Stays the same function while `mutate` does, which keeps `send` in `useDraftServer` stable.
  const createPostCommentDraft = useCallback(
    async ({ postId, content, parentId }: CreateCommentInput) => {
      // Names the input fields one by one, so extra properties of the argument don't reach the
      // server. A failure rejects here and passes to the caller, which decides about another
      // attempt.
      const { data } = await mutate({ variables: { input: { postId, content, parentId } } });
      return data?.createPostCommentDraft;
    },
    [mutate],
  );
  return { createPostCommentDraft, loading, error };
}
