import { ApolloLink, type Cache, type FieldMergeFunction, type Reference } from '@apollo/client';
import type { OperationName } from '__generated__/operations';
import { chunk, isEqual, keyBy } from 'es-toolkit';
import { concat, concatMap, delayWhen, finalize, of, tap } from 'rxjs';

/** The number of comments in the first part: more than a tall screen shows. */
const FIRST_PART_SIZE = 20;
/** The number of comments in each later part. */
const PART_SIZE = 30;

/** In milliseconds. The longest that a busy page, such as one that is being scrolled, delays the next part. */
const IDLE_TIMEOUT = 250;
const FALLBACK_DELAY = 100;

/** The key in `extensions` that tells the cache which comments to write. */
const PART = 'threadPart';

interface Comment {
  id: number;
}

interface Part {
  added: readonly Comment[];
  thread: readonly Comment[];
}

/** Ids of posts whose comments are only partly in the cache. */
export const unfinished = new Set<number>();

/**
 * Writes a long comment thread to the cache in parts. On a phone, a thousand comments at once would block rendering
 * for more than a second. Unchanged comments aren't written again. Must come below the cache's own link, which
 * handles updates between two parts.
 */
export const threadInParts = new ApolloLink((operation, forward) => {
  const responses = forward(operation);
  const { operationName, query, variables, client } = operation;
  if (operationName !== ('GetPostComments' satisfies OperationName)) return responses;
  return responses.pipe(
    concatMap((response) => {
      const thread: readonly Comment[] | undefined = response.data?.getPostComments;
      if (!thread) return of(response);
      const existing = client.readQuery<{ getPostComments: Comment[] }>({ query, variables });
      const known = keyBy(existing?.getPostComments ?? [], ({ id }) => id);
      const changed = thread.filter((comment) => !isEqual(comment, known[comment.id]));
      const [first, ...rest] = [
        changed.slice(0, FIRST_PART_SIZE),
        ...chunk(changed.slice(FIRST_PART_SIZE), PART_SIZE),
      ].map((added) => ({
        ...response,
        data: { ...response.data },
        extensions: { ...response.extensions, [PART]: { added, thread } satisfies Part },
      }));
      const later = rest.map((part) => of(part).pipe(delayWhen(pageIsIdle)));
      if (later.length > 0) unfinished.add(variables.postId);
      const end = () => unfinished.delete(variables.postId);
      return concat(of(first ?? response), ...later.slice(0, -1), ...later.slice(-1).map(tap(end))).pipe(
        finalize(end),
      );
    }),
  );
});

/**
 * Waits until the browser has painted and is idle. Safari has no `requestIdleCallback`, so a short delay replaces it.
 */
const pageIsIdle = () =>
  new Promise((go) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(go, { timeout: IDLE_TIMEOUT });
    else setTimeout(go, FALLBACK_DELAY);
  });

/** Reduces the data to write to the comments of the current part. */
export function withoutOtherParts(options: Cache.WriteOptions): Cache.WriteOptions {
  const part = options.extensions?.[PART] as Part | undefined;
  return part ? { ...options, overwrite: false, result: { getPostComments: part.added } } : options;
}

/** Merges the parts that have arrived so far, in the server's order. */
export const mergeThread: FieldMergeFunction<readonly Reference[] | null> = (
  existing,
  incoming,
  { extensions },
) => {
  const part = extensions?.[PART] as Part | undefined;
  if (!part) return [...(incoming ?? [])];
  const known = keyBy([...(existing ?? []), ...(incoming ?? [])], ({ __ref }) => __ref);
  return part.thread.flatMap(({ id }) => known[`PostComment:${id}`] ?? []);
};
