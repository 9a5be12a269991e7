import { useEffect, useRef, useState } from 'react';
import { type EditorState, PostContextMode } from './PostContext/types';
import { usePostContextState } from './PostContext/usePostContextState';

/**
 * A key for an input that only reads its value when it mounts. The key changes when a newer value was saved and the
 * member hasn't edited the input, or has discarded the edit. So editing always starts from the newest text, and
 * doesn't undo somebody else's change.
 */
export function useSavedTextKey(saved: unknown, getEdited: (state: EditorState) => unknown) {
  const { mode, state, getState } = usePostContextState();
  const savedText = typeof saved === 'string' ? saved : saved ? JSON.stringify(saved) : '';
  /** Undefined while the input shows the member's own text. */
  const shownText = useRef<string | undefined>(savedText);
  const [key, setKey] = useState(0);
  useEffect(() => {
    const isRead = mode === PostContextMode.view;
    if (!isRead && getEdited(state) !== undefined) shownText.current = undefined;
    else if (savedText !== shownText.current && (isRead || getEdited(getState()) === undefined)) {
      shownText.current = savedText;
      if (!isRead) setKey((previous) => previous + 1);
    }
  });
  return key;
}
