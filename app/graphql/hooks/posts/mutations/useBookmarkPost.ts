/*
 * Bookmarks a post and merges the returned record into the cache, which updates `bookmarked`
 * wherever the post is shown.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { BookmarkPostMutation, BookmarkPostMutationVariables } from '__generated__/operations';
import { POST_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/postDetailsFields';

export const BOOKMARK_POST: TypedDocumentNode<BookmarkPostMutation, BookmarkPostMutationVariables> = gql`
  ${POST_DETAILS_FIELDS}
  mutation BookmarkPost($postId: Int!) {
    bookmarkPost(postId: $postId) {
      ...postDetailsFields
    }
  }
`;

/**
 * The id is bound to the mutation, so callers needn't pass it. Lists of posts aren't changed here.
 */
export function useBookmarkPost({ postId }: { postId: number }) {
  const [bookmarkPost, { loading, error }] = useMutation(BOOKMARK_POST, { variables: { postId } });
  return { bookmarkPost, loading, error };
}
