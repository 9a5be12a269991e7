import { useEffect, useRef, useState } from 'react';
import { type EditorState, PostContextMode } from './PostContext/types';
import { usePostContextState } from './PostContext/usePostContextState';

/**
 * The key of an input that reads its text once. It changes when somebody else has saved another text and the member
 * hasn't touched the old one: who begins to write then does so in the newest text, and takes nothing back.
 */
export function useSavedTextKey(saved: unknown, getEdited: (state: EditorState) => unknown) {
  const { mode, getState } = usePostContextState();
  const savedText = typeof saved === 'string' ? saved : '';
  const shownText = useRef(savedText);
  const [key, setKey] = useState(0);
  useEffect(() => {
    if (savedText === shownText.current) return;
    shownText.current = savedText;
    if (mode !== PostContextMode.view && getEdited(getState()) === undefined) setKey((held) => held + 1);
  });
  return key;
}
