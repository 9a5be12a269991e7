/**
 * Fetches without the cache, for names that only a menu shows. There can be thousands, and storing a record for each
 * would block the page for seconds.
 */
export const UNCACHED = { fetchPolicy: 'no-cache', context: { changesNothing: true } } as const;
