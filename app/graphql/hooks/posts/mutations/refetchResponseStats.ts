import type { ApolloClient } from '@apollo/client';
import type { ViewerInputStateInput } from '__generated__/operations';
import { renew } from 'app/graphql/client/renew';
import { GET_POST_VIEWER_INPUT_STATS } from 'app/graphql/hooks/posts/query/usePostViewerInputStats';

/**
 * After a changed answer, every count and list of the post's answers that was ever loaded is out of date: those on
 * screen and those that a panel will show again from the cache. What is on screen stays there meanwhile.
 */
export function refetchResponseStats(client: ApolloClient, postId: number) {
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
  for (const input of inputs) {
    if (input.postId === postId)
      void renew(client, { query: GET_POST_VIEWER_INPUT_STATS, variables: { input } });
  }
}
