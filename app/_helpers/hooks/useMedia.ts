import { useCallback, useSyncExternalStore } from 'react';

/** The value that stands at the place of the first media query that matches; `values` must be primitive. */
export function useMedia<Value extends string | number | boolean>(
  queries: string[],
  values: Value[],
  defaultValue: Value,
): Value {
  const key = queries.join('\n');
  const subscribe = useCallback(
    (changed: () => void) => {
      const lists = key.split('\n').map((query) => window.matchMedia(query));
      for (const list of lists) list.addEventListener('change', changed);
      return () => {
        for (const list of lists) list.removeEventListener('change', changed);
      };
    },
    [key],
  );
  return useSyncExternalStore(subscribe, () => {
    const index = queries.findIndex((query) => window.matchMedia(query).matches);
    return values[index] ?? defaultValue;
  });
}
