import { type RefObject, useCallback, useState } from 'react';
import { flushSync } from 'react-dom';
import type { EditableText } from './engine/createText';

interface Options {
  text: EditableText;
  /** What the member has written as code. */
  code: RefObject<string | null>;
  getHTML: () => string;
}

/** Shows the text as code, and takes it back when it was changed there. */
export function useCodeView({ text, code, getHTML }: Options) {
  const [openedCode, setOpenedCode] = useState<string | null>(null);
  const isOpen = openedCode !== null;
  const toggleCodeView = useCallback(() => {
    if (!isOpen) return setOpenedCode(getHTML());
    if (code.current !== null) text.setHTML(getHTML());
    code.current = null;
    // The caret can stand only in a text that shows.
    flushSync(() => setOpenedCode(null));
    text.selection.restore();
  }, [isOpen, text, code, getHTML]);
  return { openedCode, toggleCodeView };
}
