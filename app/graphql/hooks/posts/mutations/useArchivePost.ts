/*
 * Archives a post, then flags the lists of its room as stale. The returned record updates the
 * cached post itself, but can't change which posts a cached list contains.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { ArchivePostMutation, ArchivePostMutationVariables } from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';
import { useFlagRoomLists } from 'app/graphql/hooks/posts/useFlagRoomLists';

export const ARCHIVE_POST: TypedDocumentNode<ArchivePostMutation, ArchivePostMutationVariables> = gql`
  ${POST_DETAILS_FIELDS}
  mutation ArchivePost($postId: Int!) {
    archivePost(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

export function useArchivePost({ postId }: { postId: number }) {
  const flagRoomLists = useFlagRoomLists();
  const [archivePost, { loading, error }] = useMutation(ARCHIVE_POST, {
    variables: { postId },
    // Runs only after a success. The room id is undefined for a post without a room.
    onCompleted: (data) => flagRoomLists(data.archivePost.room?.id),
  });
  return { archivePost, loading, error };
}
