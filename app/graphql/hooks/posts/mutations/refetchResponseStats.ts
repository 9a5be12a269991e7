import type { ApolloClient } from '@apollo/client';
import { renew } from 'app/graphql/client/renew';
import { isEqual, uniqWith } from 'es-toolkit';

interface Round {
  underway: Promise<void>;
  /** Begins after it, for what has changed meanwhile. */
  next?: Promise<void>;
}

const rounds = new Map<number, Round>();

/**
 * After a changed answer every count and list of the post's answers is out of date. Those on screen stay as they are
 * until the new ones have come, when the promise settles. While many members answer, one round follows the other.
 */
export function refetchResponseStats(client: ApolloClient, postId: number): Promise<void> {
  const round = rounds.get(postId);
  if (round) {
    round.next ??= round.underway.then(() => refetchResponseStats(client, postId));
    return round.next;
  }
  const underway = renewStats(client, postId).finally(() => rounds.delete(postId));
  rounds.set(postId, { underway });
  return underway;
}

async function renewStats(client: ApolloClient, postId: number) {
  const shown = [...client.getObservableQueries()]
    .filter(({ queryName }) => queryName?.startsWith('getPostViewerInput'))
    // The names in an open menu stay as they are.
    .filter(({ options }) => options.fetchPolicy !== 'no-cache')
    .map(({ query, variables }) => ({ query, input: JSON.parse(JSON.stringify(variables.input)) }))
    .filter(({ input }) => input.postId === postId);
  client.cache.modify({
    fields: {
      getPostViewerInputStats: (stats, { storeFieldName, DELETE }) => {
        const { input } = JSON.parse(storeFieldName.slice(storeFieldName.indexOf('(') + 1, -1));
        // What no screen shows now is asked for when one does.
        return input.postId === postId && !shown.some((other) => isEqual(other.input, input))
          ? DELETE
          : stats;
      },
    },
  });
  await Promise.all(
    uniqWith(shown, isEqual).map(({ query, input }) => renew(client, { query, variables: { input } })),
  );
}
