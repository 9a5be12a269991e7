import { useCallback, useSyncExternalStore } from 'react';

/** Shared, since dozens of components on a page use the same queries. */
const lists = new Map<string, MediaQueryList>();

function listOf(query: string) {
  const list = lists.get(query) ?? window.matchMedia(query);
  lists.set(query, list);
  return list;
}

/** Returns the value at the index of the first media query that matches. `values` must be primitive. */
export function useMedia<Value extends string | number | boolean>(
  queries: string[],
  values: Value[],
  defaultValue: Value,
): Value {
  const key = queries.join('\n');
  const subscribe = useCallback(
    (changed: () => void) => {
      const followed = key.split('\n').map(listOf);
      for (const list of followed) list.addEventListener('change', changed);
      return () => {
        for (const list of followed) list.removeEventListener('change', changed);
      };
    },
    [key],
  );
  return useSyncExternalStore(subscribe, () => {
    const index = queries.findIndex((query) => listOf(query).matches);
    return values[index] ?? defaultValue;
  });
}
