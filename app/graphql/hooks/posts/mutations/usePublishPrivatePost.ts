/*
 * Publishes a private post to recipients given as user ids and email addresses. When the result
 * arrives, the post leaves the cached drafts list and its open draft ends.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  PublishPrivatePostMutation,
  PublishPrivatePostMutationVariables,
  UpdatePrivatePostInput,
} from '__generated__/operations';
import { endDraft } from 'app/graphql/hooks/posts/drafts/openDraft';
import { takeOutOfDrafts } from 'app/graphql/hooks/posts/draftsList';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useCallback } from 'react';

export const PUBLISH_PRIVATE_POST: TypedDocumentNode<
  PublishPrivatePostMutation,
  PublishPrivatePostMutationVariables
> = gql`
  ${POST_DETAILS_FIELDS}
  mutation PublishPrivatePost($input: UpdatePrivatePostInput!) {
    publishPrivatePost(input: $input) {
      ...postDetailsFields
    }
  }
`;

export function usePublishPrivatePost() {
  const [mutate, { loading, error }] = useMutation(PUBLISH_PRIVATE_POST, {
    update: (cache, { data }) => {
      // Without data there is no published id, so the drafts list and the draft stay untouched.
      if (!data) return;
      takeOutOfDrafts(cache, data.publishPrivatePost.id);
      endDraft(data.publishPrivatePost.id);
    },
  });
  // Picks the four fields by name, so anything else on the caller's object isn't sent. Depending
  // on `mutate` alone keeps the callback stable between renders as long as `mutate` is.
  const publishPrivatePost = useCallback(
    ({ postId, content, recipientUserIds, recipientEmails }: UpdatePrivatePostInput) =>
      mutate({ variables: { input: { postId, content, recipientUserIds, recipientEmails } } }),
    [mutate],
  );
  return { publishPrivatePost, loading, error };
}
