import { afterPaint } from 'app/_helpers/afterPaint';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { type RefObject, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { createEngine, type Engine } from './engine/createEngine';
import { cleanHTML } from './engine/editableHTML';

const CHANGE_DELAY = 100;

interface Options {
  host: RefObject<HTMLElement | null>;
  html: string;
  /** Where the member may have begun to write. */
  early: RefObject<HTMLElement | null>;
  /** The editor has taken its place. */
  onReady: () => void;
  onChange: (html: string) => void;
  onImageInsert: (images: HTMLImageElement[]) => void;
  onImageRemove: (source: string) => void;
}

/**
 * Runs the engine in its host and tells the owner of changes once the member pauses. `flush` tells at once; nothing
 * that was typed stays untold, whether the focus leaves, the editor goes or the page.
 */
export function useEngine({ host, html, early, ...callbacks }: Options) {
  const [engine, setEngine] = useState<Engine | null>(null);
  /** What stands in the code view while that is open and has been changed. */
  const code = useRef<string | null>(null);
  const told = useRef(html);
  const latest = useLatest({ html, ...callbacks });

  const read = useCallback(
    (from: Engine) => (code.current === null ? from.getHTML() : cleanHTML(code.current)),
    [],
  );
  const tell = useCallback(
    (from: Engine) => {
      const current = read(from);
      if (current === told.current) return;
      told.current = current;
      latest.current.onChange(current);
    },
    [read, latest],
  );
  const tellSoon = useDebounce(tell, CHANGE_DELAY);

  const created = useRef<Engine | null>(null);
  // Before the browser hands out the next key. React runs it again after it has hidden the page for a while.
  useLayoutEffect(() => {
    if (!host.current || created.current) return;
    const newEngine = createEngine(host.current, {
      html: latest.current.html,
      onInput: () => tellSoon(newEngine),
      onImageInsert: (images) => latest.current.onImageInsert(images),
      onImageRemove: (source) => latest.current.onImageRemove(source),
    });
    created.current = newEngine;
    setEngine(newEngine);
    if (early.current) newEngine.takeOver(early.current);
    tell(newEngine);
    latest.current.onReady();
  }, [host, early, latest, tell, tellSoon]);
  useEffect(() => {
    const tellLastWords = () => {
      tellSoon.cancel();
      if (created.current) tell(created.current);
    };
    window.addEventListener('pagehide', tellLastWords);
    return () => {
      window.removeEventListener('pagehide', tellLastWords);
      tellLastWords();
      // The next page shows first.
      if (created.current) afterPaint(created.current.destroy);
    };
  }, [tell, tellSoon]);

  const flush = useCallback(() => {
    tellSoon.cancel();
    if (engine) tell(engine);
  }, [engine, tell, tellSoon]);

  const clear = useCallback(() => {
    if (!engine) return;
    engine.reset();
    code.current = null;
    // The owner has asked for it, so there is nothing to tell.
    tellSoon.cancel();
    told.current = '';
  }, [engine, tellSoon]);

  const getHTML = useCallback(() => (engine ? read(engine) : told.current), [engine, read]);

  return { engine, code, getHTML, flush, clear, tellSoon };
}
