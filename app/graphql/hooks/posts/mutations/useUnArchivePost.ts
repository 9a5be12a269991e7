import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { UnArchivePostMutation, UnArchivePostMutationVariables } from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';

export const UN_ARCHIVE_POST: TypedDocumentNode<UnArchivePostMutation, UnArchivePostMutationVariables> = gql`
  ${POST_DETAILS_FIELDS}
  mutation UnArchivePost($postId: Int!) {
    unArchivePost(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

export function useUnArchivePost({ postId }: { postId: number }) {
  const [unArchivePost, { loading, error }] = useMutation(UN_ARCHIVE_POST, { variables: { postId } });
  return { unArchivePost, loading, error };
}
