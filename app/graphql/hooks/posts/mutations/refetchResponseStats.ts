import type { ApolloClient } from '@apollo/client';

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
  const shown = [...client.getObservableQueries()].filter(
    ({ queryName, variables }) =>
      queryName?.startsWith('getPostViewerInput') && variables.input.postId === postId,
  );
  // After a refusal they stay as they are.
  await Promise.all(shown.map((query) => query.refetch().catch(() => undefined)));
}
