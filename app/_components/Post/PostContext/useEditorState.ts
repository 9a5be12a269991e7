import { useNewestState } from 'app/_helpers/hooks/useNewestState';
import { useCallback, useRef } from 'react';
import { reducer } from './reducer';
import type { EditorState, PostContextAction } from './types';

/** Holds the edits. Two writers never start from the same list, and whoever sends the edits gets the newest. */
export function useEditorState(initial: () => EditorState) {
  const { state, change, read } = useNewestState(initial);
  const flushes = useRef(new Set<() => void>());

  const dispatch = useCallback(
    (action: PostContextAction) => change((held) => reducer(held, action)),
    [change],
  );

  const getState = useCallback(() => {
    for (const flush of flushes.current) flush();
    return read();
  }, [read]);

  const addFlush = useCallback((flush: () => void) => {
    flushes.current.add(flush);
    return () => void flushes.current.delete(flush);
  }, []);

  return { state, dispatch, getState, addFlush };
}
