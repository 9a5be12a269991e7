import type { ApolloClient } from '@apollo/client';

interface Round {
  underway: Promise<void>;
  /** The next round, for changes that were made during this one. */
  next?: Promise<void>;
}

const rounds = new Map<number, Round>();

/**
 * Refetches all counts and lists of a post's responses on screen, without a loading state. Resolves when they are up
 * to date. Calls during a round share the next one, so that many responses at once don't cause many requests.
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
  const shown = [...client.getObservableQueries()].filter(
    ({ queryName, variables }) =>
      queryName?.startsWith('getPostViewerInput') && variables.input.postId === postId,
  );
  // On an error they stay as they are.
  await Promise.all(shown.map((query) => query.refetch().catch(() => undefined)));
}
