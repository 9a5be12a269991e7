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

/** Holds the edits. Two writers never start from the same list, and whoever sends the edits gets the newest. */
export function useEditorState(initial: () => EditorState, isLockedAtFirst = false) {
  const { state, change, read } = useNewestState(initial);
  const { addFlush, flushInputs } = useFlushes();

  const isLocked = useRef(isLockedAtFirst);
  const dispatch = useCallback(
    (action: PostContextAction) => {
      if (!isLocked.current || !WRITES.includes(action.type)) change((held) => reducer(held, action));
    },
    [change],
  );
  /** While the post is only read. An input that goes tells its last words, which a discard has made void. */
  const lock = useCallback((isReading: boolean) => {
    isLocked.current = isReading;
  }, []);

  const getState = useCallback(() => {
    flushInputs();
    return read();
  }, [flushInputs, read]);

  return { state, dispatch, getState, flushInputs, addFlush, lock };
}
