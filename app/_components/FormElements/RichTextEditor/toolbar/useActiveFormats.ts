import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useEffect, useState } from 'react';
import type { Engine } from '../engine/createEngine';
import { commands } from './commands';

const FORMATS = Object.values(commands).flatMap((command) => command?.format ?? []);
// Asking the browser takes a while in a long text, so not with every key.
const DELAY = 100;

/** The formats of the text at the caret. */
export function useActiveFormats(engine: Engine) {
  const [active, setActive] = useState<ReadonlySet<string>>(new Set<string>());
  const read = useDebounce(() => {
    // The browser speaks of the selection, wherever that is by now.
    if (document.activeElement !== engine.element) return;
    const now = FORMATS.filter((format) => document.queryCommandState(format));
    setActive((before) => (now.join() === [...before].join() ? before : new Set(now)));
  }, DELAY);
  useEffect(() => engine.selection.onChange(read), [engine, read]);
  return active;
}
