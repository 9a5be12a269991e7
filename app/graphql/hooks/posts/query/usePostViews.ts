import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetPostViewsQuery, GetPostViewsQueryVariables } from '__generated__/operations';

export const VIEW_LIST = `
  total
  views {
    user {
      id
      displayName
    }
    timestamp
    sinceEdit
  }
`;

export const GET_POST_VIEWS: TypedDocumentNode<GetPostViewsQuery, GetPostViewsQueryVariables> = gql`
  query GetPostViews($postId: Int!) {
    getPostViews(postId: $postId) {
      ${VIEW_LIST}
    }
  }
`;

/** Who has opened the post, and when last. */
export function usePostViews(
  { postId }: { postId: number },
  fetchPolicy: WatchQueryFetchPolicy = 'cache-first',
) {
  const { loading, error, data } = useQuery(GET_POST_VIEWS, { variables: { postId }, fetchPolicy });
  return { loading, error, data: data?.getPostViews };
}
