import { useCallback, useRef } from 'react';
import type { Flush } from './usePostContextState';

/** Debounced inputs register here, so that their last changes are included when the post is sent. */
export function useFlushes() {
  const flushes = useRef(new Set<Flush>());
  const addFlush = useCallback((flush: Flush) => {
    flushes.current.add(flush);
    return () => void flushes.current.delete(flush);
  }, []);
  /** Returns what still prevents the post from being sent. */
  const flushInputs = useCallback(() => [...flushes.current].flatMap((flush) => flush() ?? []), []);
  return { addFlush, flushInputs };
}
