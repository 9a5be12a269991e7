import { useCallback, useRef } from 'react';
import type { Flush } from './usePostContextState';

/** Inputs that tell of changes with a delay are asked for their last words before anything is sent. */
export function useFlushes() {
  const flushes = useRef(new Set<Flush>());
  const addFlush = useCallback((flush: Flush) => {
    flushes.current.add(flush);
    return () => void flushes.current.delete(flush);
  }, []);
  /** Answers what still keeps the text from being sent. */
  const flushInputs = useCallback(() => [...flushes.current].flatMap((flush) => flush() ?? []), []);
  return { addFlush, flushInputs };
}
