/*
 * Queries the members who still have one comment unread, as a total plus a list of names, and
 * hands callers the inner result rather than the whole response.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetCommentUnreadsQuery, GetCommentUnreadsQueryVariables } from '__generated__/operations';
import { UNCACHED } from 'app/graphql/client/uncached';

export const GET_COMMENT_UNREADS: TypedDocumentNode<GetCommentUnreadsQuery, GetCommentUnreadsQueryVariables> =
  gql`
  query GetCommentUnreads($commentId: Int!) {
    getCommentUnreads(commentId: $commentId) {
      total
      unreads {
        id
        displayName
      }
    }
  }
`;

/** The members who can read the comment but haven't yet. */
export function useCommentUnreads({ commentId }: { commentId: number }) {
  const { loading, error, data } = useQuery(GET_COMMENT_UNREADS, { variables: { commentId }, ...UNCACHED });
  // `data` stays undefined until a response arrives, so callers bring their own fallbacks.
  return { loading, error, data: data?.getCommentUnreads };
}
