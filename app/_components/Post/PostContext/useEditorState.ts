import { useNewestState } from 'app/_helpers/hooks/useNewestState';
import { useCallback, useRef } from 'react';
import { reducer } from './reducer';
import type { EditorState, PostContextAction } from './types';
import type { Flush } from './usePostContextState';

/** Holds the edits. Two writers never start from the same list, and whoever sends the edits gets the newest. */
export function useEditorState(initial: () => EditorState) {
  const { state, change, read } = useNewestState(initial);
  const flushes = useRef(new Set<Flush>());

  const dispatch = useCallback(
    (action: PostContextAction) => change((held) => reducer(held, action)),
    [change],
  );

  const flushInputs = useCallback(() => [...flushes.current].flatMap((flush) => flush() ?? []), []);
  const getState = useCallback(() => {
    flushInputs();
    return read();
  }, [flushInputs, read]);

  const addFlush = useCallback((flush: Flush) => {
    flushes.current.add(flush);
    return () => void flushes.current.delete(flush);
  }, []);

  return { state, dispatch, getState, flushInputs, addFlush };
}
