/*
 * Clones a post on the server and puts the resulting draft at the top of the cached list of
 * drafts.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { ClonePostMutation, ClonePostMutationVariables } from '__generated__/operations';
import { addToDrafts } from 'app/graphql/hooks/posts/draftsList';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';

export const CLONE_POST: TypedDocumentNode<ClonePostMutation, ClonePostMutationVariables> = gql`
  ${POST_DETAILS_FIELDS}
  mutation ClonePost($postId: Int!) {
    clonePost(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

/** Creates a draft with the content of the post. */
export function useClonePost({ postId }: { postId: number }) {
  const [clonePost, { loading, error }] = useMutation(CLONE_POST, {
    variables: { postId },
    // The new record alone wouldn't appear in the list, as a cached list holds only the rows
    // written to it. Without data there is nothing to add.
    update: (cache, { data }) => {
      if (data) addToDrafts(cache, data.clonePost);
    },
  });
  return { clonePost, loading, error };
}
