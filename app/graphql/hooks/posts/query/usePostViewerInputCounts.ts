/*
 * Queries only the numbers of a post's responses. It uses the same server field as
 * `usePostViewerInputStats` but leaves out `users`, so the response stays small however many
 * members there are.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type {
  GetPostViewerInputCountsQuery,
  GetPostViewerInputCountsQueryVariables,
  ViewerInputStateInput,
} from '__generated__/operations';

const GET_POST_VIEWER_INPUT_COUNTS: TypedDocumentNode<
  GetPostViewerInputCountsQuery,
  GetPostViewerInputCountsQueryVariables
> = gql`
  query getPostViewerInputCounts($input: ViewerInputStateInput!) {
    getPostViewerInputStats(input: $input) {
      counts {
        all
        noResponse
        requestedStatus
      }
    }
  }
`;

/** How many members gave each response to the post, without their names, which may be thousands. */
export function usePostViewerInputCounts({ postId, responseFilter }: ViewerInputStateInput) {
  // `searchQuery` is not passed on, even though `ViewerInputStateInput` is also the input type of
  // the hook that searches.
  const { loading, data } = useQuery(GET_POST_VIEWER_INPUT_COUNTS, {
    variables: { input: { postId, responseFilter } },
  });
  return { loading, counts: data?.getPostViewerInputStats.counts };
}
