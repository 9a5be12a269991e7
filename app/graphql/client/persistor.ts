import type { InMemoryCache } from '@apollo/client';
import { debounce } from 'es-toolkit';

const STORAGE_KEY = 'graphql-cache';

/** Saves the cache across reloads, if a developer has switched that on. */
export function makePersistor(cache: InMemoryCache) {
  let isPersisting = false;
  const persist = async () => {
    try {
      window.localStorage.setItem(STORAGE_KEY, JSON.stringify(cache.extract()));
    } catch {
      // If the storage is full, the previous copy stays.
    }
  };
  const persistSoon = debounce(() => void persist(), 1000);

  // The cache has no public event for changes, and this method is private: check it after each update of the package.
  const watched = cache as unknown as { broadcastWatches: (...args: unknown[]) => void };
  const broadcast = watched.broadcastWatches.bind(cache);
  watched.broadcastWatches = (...args) => {
    broadcast(...args);
    if (isPersisting) persistSoon();
  };

  return {
    restore: async () => {
      const stored = window.localStorage.getItem(STORAGE_KEY);
      if (stored) cache.restore(JSON.parse(stored));
    },
    persist,
    pause: () => {
      isPersisting = false;
      persistSoon.cancel();
    },
    resume: () => {
      isPersisting = true;
    },
    purge: async () => window.localStorage.removeItem(STORAGE_KEY),
  };
}

export type Persistor = ReturnType<typeof makePersistor>;
