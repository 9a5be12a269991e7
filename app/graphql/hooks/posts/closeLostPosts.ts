import type { ApolloClient } from '@apollo/client';
import type { GetPostQueryVariables, OperationName } from '__generated__/operations';
import { backoff } from 'app/_helpers/retry';
import { refetchQuietly } from 'app/graphql/client/refetchQuietly';
import { GET_POST } from './query/getPost';

/** Refetches the open posts after the member may have lost access to them. Their pages then close. */
export function closeLostPosts(client: ApolloClient) {
  for (const post of client.getObservableQueries()) {
    if (post.queryName !== ('GetPost' satisfies OperationName)) continue;
    const variables = post.variables as GetPostQueryVariables;
    void refetchQuietly(client, { query: GET_POST, variables }).then(async (data) => {
      if (data) return;
      // A busy server may reject a request for a moment. Only if it does so again, the page has to know.
      await backoff(2);
      post.refetch().catch(() => undefined);
    });
  }
}
