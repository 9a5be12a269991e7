import { useCallback, useRef, useState } from 'react';
import { reducer } from './reducer';
import type { EditorState, PostContextAction } from './types';

/**
 * Holds the edits. An action counts at once, not only with the next render, so two writers never start from the same
 * list, and whoever sends the edits gets the newest.
 */
export function useEditorState(initial: () => EditorState) {
  const [state, setState] = useState(initial);
  const newest = useRef(state);
  const flushes = useRef(new Set<() => void>());

  const dispatch = useCallback((action: PostContextAction) => {
    newest.current = reducer(newest.current, action);
    setState(newest.current);
  }, []);

  const getState = useCallback(() => {
    for (const flush of flushes.current) flush();
    return newest.current;
  }, []);

  const addFlush = useCallback((flush: () => void) => {
    flushes.current.add(flush);
    return () => void flushes.current.delete(flush);
  }, []);

  return { state, dispatch, getState, addFlush };
}
