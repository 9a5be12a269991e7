import { useEffect, useState } from 'react';
import type { Engine } from '../engine/createEngine';
import { commands } from './commands';

const FORMATS = Object.values(commands).flatMap((command) => command?.format ?? []);

/** The formats of the text at the caret. */
export function useActiveFormats(engine: Engine) {
  const [active, setActive] = useState<ReadonlySet<string>>(new Set<string>());
  useEffect(() => {
    let frame = 0;
    const read = () => {
      const now = FORMATS.filter((format) => document.queryCommandState(format));
      setActive((before) => (now.join() === [...before].join() ? before : new Set(now)));
    };
    const stop = engine.selection.onChange(() => {
      cancelAnimationFrame(frame);
      frame = requestAnimationFrame(read);
    });
    return () => {
      stop();
      cancelAnimationFrame(frame);
    };
  }, [engine]);
  return active;
}
