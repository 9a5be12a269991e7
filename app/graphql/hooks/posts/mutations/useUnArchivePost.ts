/*
 * Takes a post out of the archive and, after success, passes its room to the function that flags
 * room lists.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { UnArchivePostMutation, UnArchivePostMutationVariables } from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useFlagRoomLists } from 'app/graphql/hooks/posts/useFlagRoomLists';

export const UN_ARCHIVE_POST: TypedDocumentNode<UnArchivePostMutation, UnArchivePostMutationVariables> = gql`
  ${POST_DETAILS_FIELDS}
  mutation UnArchivePost($postId: Int!) {
    unArchivePost(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

export function useUnArchivePost({ postId }: { postId: number }) {
  const flagRoomLists = useFlagRoomLists();
  const [unArchivePost, { loading, error }] = useMutation(UN_ARCHIVE_POST, {
    variables: { postId },
    // The room comes from the server's result, not from the caller. For a post without a room, the
    // function is called with undefined.
    onCompleted: (data) => flagRoomLists(data.unArchivePost.room?.id),
  });
  return { unArchivePost, loading, error };
}
