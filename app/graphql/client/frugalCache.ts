import { type Cache, InMemoryCache, type OperationVariables } from '@apollo/client';

/**
 * Apollo's cache, changed to read, watch and remember as little as possible. It uses private parts of the package,
 * which is why `package.json` pins the exact version: check this module after each update.
 */
export class FrugalCache extends InMemoryCache {
  override read(options: Parameters<InMemoryCache['read']>[0]) {
    return super.read(this.withSharedResults(options)) as never;
  }

  override diff(options: Parameters<InMemoryCache['diff']>[0]) {
    return super.diff(this.withSharedResults(options)) as never;
  }

  /**
   * While a query is in flight, Apollo would refetch it whenever anything else changes the cache, and drop the first
   * response. With `lastDiff` set, the query is only notified of data that it doesn't have yet.
   */
  override watch<Data, Variables extends OperationVariables>(options: Cache.WatchOptions<Data, Variables>) {
    const known = this.diff(options) as Cache.DiffResult<Data>;
    if (!known.complete && !options.immediate) options.lastDiff ??= known;
    return super.watch(options);
  }

  /**
   * Apollo keeps the result of reading a list for each of its last ten thousand changes: 400 comments on an open post
   * take 50 MB, even after the post is closed.
   */
  clearMemoizedResults() {
    // biome-ignore lint/complexity/useLiteralKeys: the public way, `gc`, also drops records that are still on screen
    this['resetResultCache']();
  }

  /**
   * Apollo reads each change twice, with and without optimistic updates. While there are no optimistic updates, one
   * read serves both, which halves the time for a long list.
   */
  private withSharedResults<Options extends { optimistic: boolean }>(options: Options) {
    const { data, optimisticData } = this as unknown as { data: { stump: object }; optimisticData: object };
    return optimisticData === data.stump ? { ...options, optimistic: true } : options;
  }
}
