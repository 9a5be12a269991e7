import { type Cache, InMemoryCache, type OperationVariables } from '@apollo/client';

/**
 * Apollo's cache, made to read, watch and remember no more than it has to. It uses private parts of the package, which is
 * why `package.json` pins the exact version: check this module after each update.
 */
export class FrugalCache extends InMemoryCache {
  override read(options: Parameters<InMemoryCache['read']>[0]) {
    return super.read(this.sharingReadings(options)) as never;
  }

  override diff(options: Parameters<InMemoryCache['diff']>[0]) {
    return super.diff(this.sharingReadings(options)) as never;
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

  /**
   * Apollo reads each change twice, with and without the guesses of mutations that are on their way. As long as there are
   * no guesses on top of its data, one reading does for both: a long list takes half the time.
   */
  private sharingReadings<Options extends { optimistic: boolean }>(options: Options) {
    const { data, optimisticData } = this as unknown as { data: { stump: object }; optimisticData: object };
    return optimisticData === data.stump ? { ...options, optimistic: true } : options;
  }
}
