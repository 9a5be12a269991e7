/*
 * Queries just the total of a post's views and reduces the result to a number or ''.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetPostViewsCountQuery, GetPostViewsCountQueryVariables } from '__generated__/operations';
import { useSharedQuery } from 'app/graphql/client/useSharedQuery';

const GET_POST_VIEWS_COUNT: TypedDocumentNode<GetPostViewsCountQuery, GetPostViewsCountQueryVariables> = gql`
  query GetPostViewsCount($postId: Int!) {
    getPostViews(postId: $postId) {
      total
    }
  }
`;

/** The number of members who have opened the post, or '' if it is unknown. */
export function usePostViewsCount({ postId }: { postId: number }, fetchPolicy?: WatchQueryFetchPolicy) {
  const { loading, error, data } = useSharedQuery(GET_POST_VIEWS_COUNT, {
    variables: { postId },
    fetchPolicy,
  });
  // A total that is present wins, even during loading. Without one, the count is 0 while loading
  // and '' afterwards, so a failed request doesn't look like a post without views.
  const count: number | '' = data?.getPostViews?.total ?? (loading ? 0 : '');
  return { loading, error, data: count };
}
