/**
 * For names that only a menu shows. They may be those of a whole company, and the cache would hold the page up for
 * seconds to keep a record of each.
 */
export const READ_ONCE = { fetchPolicy: 'no-cache', context: { changesNothing: true } } as const;
