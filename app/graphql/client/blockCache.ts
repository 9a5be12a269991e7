import { type Cache, InMemoryCache, type OperationVariables } from '@apollo/client';

type Fields = Record<string, unknown>;

const joined = new WeakMap<object, object>();

function isRecord(value: unknown): value is Fields {
  return typeof value === 'object' && value !== null;
}

/** Answers the same object for the same blocks, so that nothing draws anew without a reason. */
function once(value: Fields, join: (value: Fields) => Fields) {
  const known = joined.get(value);
  if (known) return known;
  const result = join(value);
  joined.set(value, result);
  return result;
}

const LONG = 300;

/**
 * Whether a list has changed is asked several times for each change, row by row. The answer for a long one is quicker:
 * marked as something else than an array, it equals nothing but itself.
 */
function joinBlocks(blocks: unknown[][]) {
  const list = ([] as unknown[]).concat(...blocks);
  return list.length < LONG ? list : Object.defineProperty(list, Symbol.toStringTag, { value: 'LongList' });
}

const joinList = (answer: Fields) =>
  Object.fromEntries(
    Object.entries(answer).map(([key, value]) => [
      key,
      Array.isArray(value) && Array.isArray(value[0]) ? joinBlocks(value) : value,
    ]),
  );

const isPaged = (answer: unknown): answer is Fields => isRecord(answer) && 'cursor' in answer;

const joinLists = (data: Fields) =>
  Object.fromEntries(
    Object.entries(data).map(([field, answer]) => [field, isPaged(answer) ? once(answer, joinList) : answer]),
  );

function withWholeLists<Data>(data: Data): Data {
  return isRecord(data) && Object.values(data).some(isPaged) ? (once(data, joinLists) as Data) : data;
}

/**
 * A cache whose paged lists read as one list each, though they are kept in blocks (see `pagedList`).
 *
 * Apollo reads each change twice, with and without the guesses of mutations that are on their way, and keeps both
 * results. As long as there are no guesses, one does for both.
 */
export class BlockCache extends InMemoryCache {
  private readonly guesses = new Set<string>();

  override read(options: Parameters<InMemoryCache['read']>[0]) {
    return withWholeLists(super.read(this.sharingResults(options))) as never;
  }

  override diff(options: Parameters<InMemoryCache['diff']>[0]) {
    const diff = super.diff(this.sharingResults(options));
    return { ...diff, result: withWholeLists(diff.result) } as never;
  }

  override batch<Result>(options: Cache.BatchOptions<InMemoryCache, Result>) {
    if (typeof options.optimistic === 'string') this.guesses.add(options.optimistic);
    const result = super.batch(options);
    if (options.removeOptimistic) this.guesses.delete(options.removeOptimistic);
    return result;
  }

  override removeOptimistic(id: string) {
    super.removeOptimistic(id);
    this.guesses.delete(id);
  }

  /**
   * Apollo would ask again for what is shown and kept up to date as soon as anything else comes in while the first answer
   * is on its way, and throw that one away. So such a query hears only of what it doesn't know yet.
   */
  override watch<Data, Variables extends OperationVariables>(options: Cache.WatchOptions<Data, Variables>) {
    const known = this.diff(options) as Cache.DiffResult<Data>;
    if (!known.complete && !options.immediate) options.lastDiff ??= known;
    return super.watch(options);
  }

  /**
   * Apollo remembers what it has read of a list after each of its last ten thousand changes: 400 comments on an open post
   * take 50 MB, also once the post is closed.
   */
  forgetReadings() {
    // biome-ignore lint/complexity/useLiteralKeys: the public way, `gc`, also drops records that are still on screen
    this['resetResultCache']();
  }

  private sharingResults<Options extends { optimistic: boolean }>(options: Options) {
    return this.guesses.size > 0 ? options : { ...options, optimistic: true };
  }
}
