import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  SavePostCommentDraftMutation,
  SavePostCommentDraftMutationVariables,
  UpdateCommentInput,
} from '__generated__/operations';
import { COMMENT_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/commentDetailsFields';
import { updateThread } from 'app/graphql/hooks/posts/updateThread';
import { useCallback } from 'react';

export const SAVE_POST_COMMENT_DRAFT: TypedDocumentNode<
  SavePostCommentDraftMutation,
  SavePostCommentDraftMutationVariables
> = gql`
  ${COMMENT_DETAILS_FIELDS}
  mutation SavePostCommentDraft($input: UpdateCommentInput!) {
    savePostCommentDraft(input: $input) {
      ...commentDetailsFields
    }
  }
`;

/** Saves a comment draft. With only a `parentId`, moves the draft to another comment. */
export function useSavePostCommentDraft() {
  const [mutate, { loading, error }] = useMutation(SAVE_POST_COMMENT_DRAFT, {
    // Adds the draft to the cached thread, so that it is there when the member returns, even offline.
    update: (cache, { data }) => {
      if (data) updateThread(cache, data.savePostCommentDraft);
    },
  });
  const savePostCommentDraft = useCallback(
    ({ commentId, content, parentId }: UpdateCommentInput) =>
      mutate({ variables: { input: { commentId, content, parentId } } }),
    [mutate],
  );
  return { savePostCommentDraft, loading, error };
}
