import { type RefObject, useEffect, useState } from 'react';

/** How many rows are rendered beyond each edge, for fast scrolling and the Tab key. */
const OVERSCAN = 25;

/** Rerenders only after scrolling by this many rows. */
const STEP = 10;

interface Options {
  frame: RefObject<HTMLElement | null>;
  /** All rows have the same height. */
  rowHeight: number;
}

/** The range of rows that a scrolling list has to render. */
export function useRowsInView({ frame, rowHeight }: Options) {
  const [{ first, last }, setRange] = useState({ first: 0, last: OVERSCAN });
  // After the first paint, which only needs the visible rows.
  useEffect(() => {
    const element = frame.current;
    if (!element) return;
    const look = () => {
      const top = Math.floor(element.scrollTop / rowHeight / STEP) * STEP;
      const inView = Math.ceil(element.clientHeight / rowHeight);
      const next = { first: Math.max(0, top - OVERSCAN), last: top + STEP + inView + OVERSCAN };
      setRange((known) => (known.first === next.first && known.last === next.last ? known : next));
    };
    look();
    element.addEventListener('scroll', look, { passive: true });
    const observer = new ResizeObserver(look);
    observer.observe(element);
    return () => {
      element.removeEventListener('scroll', look);
      observer.disconnect();
    };
  }, [frame, rowHeight]);
  return { first, last };
}
