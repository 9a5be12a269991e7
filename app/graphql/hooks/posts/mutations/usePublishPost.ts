/*
 * Publishes a post's content and settings, then takes the post off the cached drafts list and ends
 * its open draft. The document is also used by the hook that changes a single form field, which
 * doesn't run this cleanup.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  PublishPostMutation,
  PublishPostMutationVariables,
  UpdatePostInput,
} from '__generated__/operations';
import { endDraft } from 'app/graphql/hooks/posts/drafts/openDraft';
import { takeOutOfDrafts } from 'app/graphql/hooks/posts/draftsList';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useCallback } from 'react';

export const PUBLISH_POST: TypedDocumentNode<PublishPostMutation, PublishPostMutationVariables> = gql`
  ${POST_DETAILS_FIELDS}
  mutation PublishPost($input: UpdatePostInput!) {
    publishPost(input: $input) {
      ...postDetailsFields
    }
  }
`;

/** Publishes a draft or the edits of a published post. */
export function usePublishPost() {
  const [mutate, { loading, error }] = useMutation(PUBLISH_POST, {
    update: (cache, { data }) => {
      if (!data) return;
      // Both steps use the id from the server's result and are skipped if there is no data.
      takeOutOfDrafts(cache, data.publishPost.id);
      endDraft(data.publishPost.id);
    },
  });
  // Naming the fields keeps other properties of the caller's object out of the request.
  const publishPost = useCallback(
    ({ postId, content, notifyPolicy, roomId, folderId }: UpdatePostInput) =>
      mutate({ variables: { input: { postId, content, notifyPolicy, roomId, folderId } } }),
    [mutate],
  );
  return { publishPost, loading, error };
}
