import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetCommentUnreadsQuery, GetCommentUnreadsQueryVariables } from '__generated__/operations';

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

/** Who could read the comment and hasn't yet. */
export function useCommentUnreads(
  { commentId }: { commentId: number },
  fetchPolicy: WatchQueryFetchPolicy = 'cache-first',
) {
  const { loading, error, data } = useQuery(GET_COMMENT_UNREADS, { variables: { commentId }, fetchPolicy });
  return { loading, error, data: data?.getCommentUnreads };
}
