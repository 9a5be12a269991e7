import { useNewestState } from 'app/_helpers/hooks/useNewestState';
import { useCallback, useRef } from 'react';
import { reducer } from './reducer';
import { type EditorState, type PostContextAction, PostContextActionType } from './types';
import { useFlushes } from './useFlushes';

const WRITES = [
  PostContextActionType.updateContent,
  PostContextActionType.updateForm,
  PostContextActionType.changeContent,
];

/**
 * Holds the edits. Updates are synchronous, so that each starts from the result of the previous one, and a save sends
 * the newest state.
 */
export function useEditorState(initial: () => EditorState, isLockedAtFirst = false) {
  const { state, change, read } = useNewestState(initial);
  const { addFlush, flushInputs } = useFlushes();

  const isLocked = useRef(isLockedAtFirst);
  const dispatch = useCallback(
    (action: PostContextAction) => {
      if (!isLocked.current || !WRITES.includes(action.type)) change((previous) => reducer(previous, action));
    },
    [change],
  );
  /**
   * Ignores changes while the post isn't edited. An input that unmounts reports its last change, which may have been
   * discarded.
   */
  const lock = useCallback((isReading: boolean) => {
    isLocked.current = isReading;
  }, []);

  const getState = useCallback(() => {
    flushInputs();
    return read();
  }, [flushInputs, read]);

  return { state, dispatch, getState, flushInputs, addFlush, lock };
}
