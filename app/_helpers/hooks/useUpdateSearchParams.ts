import { useCallback, useMemo } from 'react';
import { useLocation, useNavigate } from 'react-router';

/** Keeps a screen's filters in the address. Each call is a step of the history. */
export function useUpdateSearchParams() {
  const navigate = useNavigate();
  const { pathname, search } = useLocation();
  // Calls made before the address has changed add up.
  const params = useMemo(() => new URLSearchParams(search), [search]);

  const push = useCallback(
    (replace = false) => void navigate({ pathname, search: `?${params}` }, { replace }),
    [navigate, pathname, params],
  );

  /** An empty value and "0" take the parameter out. With `replace` the call goes on with the last step. */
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
