import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetCommentReadsQuery, GetCommentReadsQueryVariables } from '__generated__/operations';

export const GET_COMMENT_VIEWS: TypedDocumentNode<GetCommentReadsQuery, GetCommentReadsQueryVariables> = gql`
  query GetCommentReads($commentId: Int!) {
    getCommentViews(commentId: $commentId) {
      total
      views {
        user {
          id
          displayName
        }
        timestamp
        sinceEdit
      }
    }
  }
`;

/** Who has opened the post since the comment was written. */
export function useCommentViews(
  { commentId }: { commentId: number },
  fetchPolicy: WatchQueryFetchPolicy = 'cache-first',
) {
  const { loading, error, data } = useQuery(GET_COMMENT_VIEWS, { variables: { commentId }, fetchPolicy });
  return { loading, error, data: data?.getCommentViews };
}
