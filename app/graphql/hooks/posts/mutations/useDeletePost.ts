/*
 * Sends a post's deletion to the server and, when the result arrives, ends the draft that belongs
 * to the returned post. The mutation selects the post's details, so Apollo writes the server's new
 * state into the cached record, and no list is edited here.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { DeletePostMutation, DeletePostMutationVariables } from '__generated__/operations';
import { endDraft } from 'app/graphql/hooks/posts/drafts/openDraft';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useCallback } from 'react';

export const DELETE_POST: TypedDocumentNode<DeletePostMutation, DeletePostMutationVariables> = gql`
  ${POST_DETAILS_FIELDS}
  mutation DeletePost($postId: Int!) {
    deletePost(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

/** Deletes a draft or a published post. Lists hide it as soon as its record is marked `deleted`. */
export function useDeletePost() {
  const [mutate, { loading, error }] = useMutation(DELETE_POST, {
    update: (_cache, { data }) => {
      // Without data there is no id to end a draft by, so the draft is left as it is.
      if (data) endDraft(data.deletePost.id);
    },
  });
  const deletePost = useCallback(
    ({ postId }: DeletePostMutationVariables) => mutate({ variables: { postId } }),
    [mutate],
  );
  return { deletePost, loading, error };
}
