import { type RefObject, useCallback, useState } from 'react';
import { flushSync } from 'react-dom';
import type { EditableText } from './engine/createText';

interface Options {
  text: EditableText;
  /** The code that the member has written. */
  code: RefObject<string | null>;
  getHTML: () => string;
}

/** Opens the text as code, and applies changes when the code view closes. */
export function useCodeView({ text, code, getHTML }: Options) {
  const [openedCode, setOpenedCode] = useState<string | null>(null);
  const isOpen = openedCode !== null;
  const toggleCodeView = useCallback(() => {
    if (!isOpen) return setOpenedCode(getHTML());
    if (code.current !== null) text.setHTML(getHTML());
    code.current = null;
    // The text has to be visible before it can receive the caret.
    flushSync(() => setOpenedCode(null));
    text.selection.restore();
  }, [isOpen, text, code, getHTML]);
  return { openedCode, toggleCodeView };
}
