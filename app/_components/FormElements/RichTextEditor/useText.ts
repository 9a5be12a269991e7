import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useCallback, useEffect, useRef, useState } from 'react';
import { createText } from './engine/createText';
import { cleanHTML } from './engine/editableHTML';

const CHANGE_DELAY = 100;

interface Options {
  /** To start with. */
  html: string;
  onChange: (html: string) => void;
  onImageRemove: (source: string) => void;
}

/**
 * Holds the text and tells its owner of changes once the member pauses. `flush` tells at once; nothing that was typed
 * stays untold, whether the focus leaves, the editor goes or the page.
 */
export function useText({ html, ...callbacks }: Options) {
  const [text] = useState(() => createText(html));
  /** What stands in the code view while that is open and has been changed. */
  const code = useRef<string | null>(null);
  const told = useRef(html);
  const latest = useLatest(callbacks);

  const getHTML = useCallback(
    () => (code.current === null ? text.getHTML() : cleanHTML(code.current)),
    [text],
  );
  const tell = useCallback(() => {
    const current = getHTML();
    if (current === told.current) return;
    told.current = current;
    latest.current.onChange(current);
  }, [getHTML, latest]);
  const tellSoon = useDebounce(tell, CHANGE_DELAY);
  const flush = useCallback(() => {
    tellSoon.cancel();
    tell();
  }, [tell, tellSoon]);

  useEffect(
    () =>
      text.follow({
        onInput: tellSoon,
        onImageRemove: (source) => latest.current.onImageRemove(source),
      }),
    [text, tellSoon, latest],
  );
  useEffect(() => {
    window.addEventListener('pagehide', flush);
    return () => {
      window.removeEventListener('pagehide', flush);
      flush();
    };
  }, [flush]);

  const clear = useCallback(() => {
    text.clear();
    code.current = null;
    // The owner has asked for it, so there is nothing to tell.
    tellSoon.cancel();
    told.current = '';
  }, [text, tellSoon]);

  return { text, code, getHTML, flush, clear, tellSoon };
}
