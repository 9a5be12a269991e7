import type { ApolloClient } from '@apollo/client';
import type { ViewerInputStateInput } from '__generated__/operations';
import { GET_POST_VIEWER_INPUT_STATS } from 'app/graphql/hooks/posts/query/usePostViewerInputStats';

/**
 * After a changed answer, every count and list of the post's answers that was ever loaded is out of date: those on
 * screen and those that a panel will show again from the cache. What is on screen stays there meanwhile.
 */
export async function refetchResponseStats(client: ApolloClient, postId: number) {
  const inputs: ViewerInputStateInput[] = [];
  client.cache.modify({
    fields: {
      getPostViewerInputStats: (stats, { storeFieldName }) => {
        const args = storeFieldName.slice(storeFieldName.indexOf('(') + 1, -1);
        inputs.push((JSON.parse(args) as { input: ViewerInputStateInput }).input);
        return stats;
      },
    },
  });
  const requests = inputs
    .filter((input) => input.postId === postId)
    .map((input) =>
      client.query({
        query: GET_POST_VIEWER_INPUT_STATS,
        variables: { input },
        fetchPolicy: 'network-only',
      }),
    );
  // The answer itself has arrived; a count that fails to load stays as it was.
  await Promise.allSettled(requests);
}
