/*
 * Queries the members who still have a post unread, in the same shape as `useCommentUnreads` does
 * for a comment.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetPostUnreadsQuery, GetPostUnreadsQueryVariables } from '__generated__/operations';
import { UNCACHED } from 'app/graphql/client/uncached';

export const GET_POST_UNREADS: TypedDocumentNode<GetPostUnreadsQuery, GetPostUnreadsQueryVariables> = gql`
  query GetPostUnreads($postId: Int!) {
    getPostUnreads(postId: $postId) {
      total
      unreads {
        id
        displayName
      }
    }
  }
`;

/** The members who can read the post but haven't yet. */
export function usePostUnreads({ postId }: { postId: number }) {
  const { loading, error, data } = useQuery(GET_POST_UNREADS, { variables: { postId }, ...UNCACHED });
  // Undefined until a response arrives, which lets `usePostViewsAndUnreads` tell an unknown total
  // from a total of 0.
  return { loading, error, data: data?.getPostUnreads };
}
