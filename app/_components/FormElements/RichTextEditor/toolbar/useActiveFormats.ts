import type { Engine } from 'app/_components/FormElements/RichTextEditor/engine/createEngine';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useEffect, useState } from 'react';
import { commands } from './commands';

const FORMATS = Object.values(commands).flatMap((command) => command?.format ?? []);
// Debounced, since querying the browser is slow in a long text.
const DELAY = 100;

/** The formats at the caret. */
export function useActiveFormats(engine: Engine) {
  const [active, setActive] = useState<ReadonlySet<string>>(new Set<string>());
  const read = useDebounce(() => {
    // The browser reports the formats of the current selection, which may be outside the text by now.
    if (document.activeElement !== engine.element) return;
    const now = FORMATS.filter((format) => document.queryCommandState(format));
    setActive((before) => (now.join() === [...before].join() ? before : new Set(now)));
  }, DELAY);
  useEffect(() => engine.selection.onChange(read), [engine, read]);
  return active;
}
