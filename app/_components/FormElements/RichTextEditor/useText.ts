import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useCallback, useEffect, useRef, useState } from 'react';
import { createText } from './engine/createText';
import { cleanHTML } from './engine/editableHTML';

const CHANGE_DELAY = 100;

interface Options {
  /** The initial text. */
  html: string;
  onChange: (html: string) => void;
  onImageRemove: (source: string) => void;
}

/**
 * Holds the text and reports changes with a debounce. `flush` reports at once. Pending changes are also reported when
 * the text loses the focus, the editor unmounts or the page closes.
 */
export function useText({ html, ...callbacks }: Options) {
  const [text] = useState(() => createText(html));
  /** The edited code while the code view is open. */
  const code = useRef<string | null>(null);
  const lastReported = useRef(html);
  const latest = useLatest(callbacks);

  const getHTML = useCallback(
    () => (code.current === null ? text.getHTML() : cleanHTML(code.current)),
    [text],
  );
  const report = useCallback(() => {
    const current = getHTML();
    if (current === lastReported.current) return;
    lastReported.current = current;
    latest.current.onChange(current);
  }, [getHTML, latest]);
  const reportSoon = useDebounce(report, CHANGE_DELAY);
  const flush = useCallback(() => {
    reportSoon.cancel();
    report();
  }, [report, reportSoon]);

  useEffect(
    () =>
      text.follow({
        onInput: reportSoon,
        onImageRemove: (source) => latest.current.onImageRemove(source),
      }),
    [text, reportSoon, latest],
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
    // The caller has cleared the text itself, so nothing is reported.
    reportSoon.cancel();
    lastReported.current = '';
  }, [text, reportSoon]);

  return { text, code, getHTML, flush, clear, reportSoon };
}
