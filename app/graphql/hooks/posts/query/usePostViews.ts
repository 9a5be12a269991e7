import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetPostViewsQuery, GetPostViewsQueryVariables } from '__generated__/operations';
import { VIEW_LIST } from 'app/graphql/hooks/posts/fragments/viewList';

export const GET_POST_VIEWS: TypedDocumentNode<GetPostViewsQuery, GetPostViewsQueryVariables> = gql`
  ${VIEW_LIST}
  query GetPostViews($postId: Int!) {
    getPostViews(postId: $postId) {
      ...viewList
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
