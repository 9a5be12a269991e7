/*
 * Queries the members behind a post's responses together with the counts, optionally narrowed by a
 * response and a search text. `refetch` is passed through for callers that need to reload the
 * list.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type {
  GetPostViewerInputStatsQuery,
  GetPostViewerInputStatsQueryVariables,
  ViewerInputStateInput,
} from '__generated__/operations';

export const GET_POST_VIEWER_INPUT_STATS: TypedDocumentNode<
  GetPostViewerInputStatsQuery,
  GetPostViewerInputStatsQueryVariables
> = gql`
  query getPostViewerInputStats($input: ViewerInputStateInput!) {
    getPostViewerInputStats(input: $input) {
      id
      users {
        response
        checkedIn
        user {
          id
          status
          displayName
          email
          alias
        }
      }
      counts {
        all
        noResponse
        requestedStatus
      }
    }
  }
`;

/** The members who gave a certain response to the post. They may be thousands, so screens use `no-cache`. */
export function usePostViewerInputStats(
  { postId, responseFilter, searchQuery }: ViewerInputStateInput,
  fetchPolicy: WatchQueryFetchPolicy = 'cache-first',
) {
  // The filter and the search text are part of the variables, so each combination is a query with
  // a result of its own. The lists for 'Attending' and 'no_response' of one post, for example, are
  // loaded separately.
  const { loading, error, data, refetch } = useQuery(GET_POST_VIEWER_INPUT_STATS, {
    variables: { input: { postId, responseFilter, searchQuery } },
    fetchPolicy,
  });
  return { loading, error, data: data?.getPostViewerInputStats, refetch };
}
