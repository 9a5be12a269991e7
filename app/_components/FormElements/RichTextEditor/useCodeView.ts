import { type RefObject, useCallback, useState } from 'react';
import { flushSync } from 'react-dom';
import type { Engine } from './engine/createEngine';

interface Options {
  engine: Engine | null;
  /** What the member has written as code. */
  code: RefObject<string | null>;
  getHTML: () => string;
}

/** Shows the text as code, and takes it back when it was changed there. */
export function useCodeView({ engine, code, getHTML }: Options) {
  const [openedCode, setOpenedCode] = useState<string | null>(null);
  const isOpen = openedCode !== null;
  const toggleCodeView = useCallback(() => {
    if (!isOpen) return setOpenedCode(getHTML());
    if (code.current !== null) engine?.setHTML(getHTML());
    code.current = null;
    // The caret can stand only in a text that shows.
    flushSync(() => setOpenedCode(null));
    engine?.selection.restore();
  }, [isOpen, engine, code, getHTML]);
  return { openedCode, toggleCodeView };
}
