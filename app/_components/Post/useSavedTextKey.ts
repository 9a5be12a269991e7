import { useEffect, useRef, useState } from 'react';
import { type EditorState, PostContextMode } from './PostContext/types';
import { usePostContextState } from './PostContext/usePostContextState';

/**
 * The key of an input that reads its text, or whatever else it holds, once. It changes when the saved text is another one
 * than the input shows, and the member hasn't written there or has given up what they wrote: who begins then does so in
 * the newest text, and takes nothing back.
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
      if (!isRead) setKey((held) => held + 1);
    }
  });
  return key;
}
