import { useCallback, useMemo } from 'react';
import { useLocation, useNavigate } from 'react-router';

/** Keeps a screen's filters in the URL. Each call adds a history entry. */
export function useUpdateSearchParams() {
  const navigate = useNavigate();
  const { pathname, search } = useLocation();
  // Accumulates calls that are made before the URL has changed.
  const params = useMemo(() => new URLSearchParams(search), [search]);

  const push = useCallback(
    (replace = false) => void navigate({ pathname, search: `?${params}` }, { replace }),
    [navigate, pathname, params],
  );

  /**
   * Removes the parameter if the value is empty or "0". `replace` changes the current history entry instead of adding
   * one.
   */
  const update = useCallback(
    ({ key, value, replace }: { key: string; value?: string | null; replace?: boolean }) => {
      if (value && value !== '0') params.set(key, value);
      else params.delete(key);
      push(replace);
    },
    [params, push],
  );

  const clear = useCallback(
    (keep: string[] = []) => {
      for (const name of [...params.keys()]) if (!keep.includes(name)) params.delete(name);
      push();
    },
    [params, push],
  );

  return { update, clear };
}
