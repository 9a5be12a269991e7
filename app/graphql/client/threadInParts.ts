import { ApolloLink, type Cache, type FieldMergeFunction, type Reference } from '@apollo/client';
import type { OperationName } from '__generated__/operations';
import { chunk, isEqual, keyBy } from 'es-toolkit';
import { concat, concatMap, delayWhen, finalize, of, tap } from 'rxjs';

/** How many comments come first, more than a tall screen shows, and how many with each part after that. */
const FIRST = 20;
const NEXT = 30;

/** How long a page that is never idle, as while a member scrolls, may keep the next part waiting. */
const PATIENCE = 250;
const MOMENT = 100;

/** Where an answer tells the cache which of its comments are to be written now. */
const PART = 'threadPart';

interface Comment {
  id: number;
}

interface Part {
  added: readonly Comment[];
  thread: readonly Comment[];
}

/** The posts whose threads are here only in part. */
export const unfinished = new Set<number>();

/**
 * Hands a long thread to the cache in parts. Working through a thousand comments at once would keep the page from showing
 * any of them for more than a second on a phone. What the cache knows already isn't written again. Belongs below the
 * cache's own link, which keeps what happens between two parts.
 */
export const threadInParts = new ApolloLink((operation, forward) => {
  const answers = forward(operation);
  const { operationName, query, variables, client } = operation;
  if (operationName !== ('GetPostComments' satisfies OperationName)) return answers;
  return answers.pipe(
    concatMap((answer) => {
      const thread: readonly Comment[] | undefined = answer.data?.getPostComments;
      if (!thread) return of(answer);
      const held = client.readQuery<{ getPostComments: Comment[] }>({ query, variables });
      const known = keyBy(held?.getPostComments ?? [], ({ id }) => id);
      const news = thread.filter((comment) => !isEqual(comment, known[comment.id]));
      const [first, ...rest] = [news.slice(0, FIRST), ...chunk(news.slice(FIRST), NEXT)].map((added) => ({
        ...answer,
        data: { ...answer.data },
        extensions: { ...answer.extensions, [PART]: { added, thread } satisfies Part },
      }));
      const later = rest.map((part) => of(part).pipe(delayWhen(pageIsIdle)));
      if (later.length > 0) unfinished.add(variables.postId);
      const end = () => unfinished.delete(variables.postId);
      return concat(of(first ?? answer), ...later.slice(0, -1), ...later.slice(-1).map(tap(end))).pipe(
        finalize(end),
      );
    }),
  );
});

/** The page has drawn what it has got, and nobody waits for it. Safari doesn't tell, so there it gets a moment. */
const pageIsIdle = () =>
  new Promise((go) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(go, { timeout: PATIENCE });
    else setTimeout(go, MOMENT);
  });

/** Of an answer that comes in parts, only what the present one brings. */
export function withoutOtherParts(options: Cache.WriteOptions): Cache.WriteOptions {
  const part = options.extensions?.[PART] as Part | undefined;
  return part ? { ...options, overwrite: false, result: { getPostComments: part.added } } : options;
}

/** The thread as far as its parts have come, in the order of the server. */
export const joinThread: FieldMergeFunction<readonly Reference[] | null> = (
  held,
  incoming,
  { extensions },
) => {
  const part = extensions?.[PART] as Part | undefined;
  if (!part) return [...(incoming ?? [])];
  const known = keyBy([...(held ?? []), ...(incoming ?? [])], ({ __ref }) => __ref);
  return part.thread.flatMap(({ id }) => known[`PostComment:${id}`] ?? []);
};
