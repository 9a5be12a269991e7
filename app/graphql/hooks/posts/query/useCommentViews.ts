import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetCommentReadsQuery, GetCommentReadsQueryVariables } from '__generated__/operations';
import { VIEW_LIST } from './usePostViews';

export const GET_COMMENT_VIEWS: TypedDocumentNode<GetCommentReadsQuery, GetCommentReadsQueryVariables> = gql`
  query GetCommentReads($commentId: Int!) {
    getCommentViews(commentId: $commentId) {
      ${VIEW_LIST}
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
