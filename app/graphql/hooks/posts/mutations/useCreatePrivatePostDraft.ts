/*
 * Creates a draft addressed to members, email addresses or both, instead of one in a folder. It
 * joins the same cached list of drafts as other posts.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  CreatePrivatePostDraftMutation,
  CreatePrivatePostDraftMutationVariables,
  CreatePrivatePostInput,
} from '__generated__/operations';
import { addToDrafts } from 'app/graphql/hooks/posts/draftsList';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useCallback } from 'react';

export const CREATE_PRIVATE_POST_DRAFT: TypedDocumentNode<
  CreatePrivatePostDraftMutation,
  CreatePrivatePostDraftMutationVariables
> = gql`
  ${POST_DETAILS_FIELDS}
  mutation CreatePrivatePostDraft($input: CreatePrivatePostInput!) {
    createPrivatePostDraft(input: $input) {
      ...postDetailsFields
    }
  }
`;

export function useCreatePrivatePostDraft() {
  const [mutate, { loading, error }] = useMutation(CREATE_PRIVATE_POST_DRAFT, {
    // The guard covers a result without data, for which there is no row to add.
    update: (cache, { data }) => {
      if (data) addToDrafts(cache, data.createPrivatePostDraft);
    },
  });
  // Recipients that are undefined drop out of the JSON request, so a draft can be created before
  // any are chosen. The promise gives the whole mutation result, with the record under
  // `data.createPrivatePostDraft`.
  const createPrivatePostDraft = useCallback(
    ({ recipientUserIds, recipientEmails, content }: CreatePrivatePostInput) =>
      mutate({ variables: { input: { recipientUserIds, recipientEmails, content } } }),
    [mutate],
  );
  return { createPrivatePostDraft, loading, error };
}
