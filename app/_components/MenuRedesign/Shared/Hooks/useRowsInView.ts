import { type RefObject, useEffect, useState } from 'react';

/** Rows drawn beyond each end of what is in view, so that neither a quick scroll nor the Tab key runs out of them. */
const OVERSCAN = 25;

/** How many rows pass before others are drawn. */
const STEP = 10;

interface Options {
  frame: RefObject<HTMLElement | null>;
  /** All rows are equally high. */
  rowHeight: number;
}

/** From which row to which a scrolling list has to be drawn. */
export function useRowsInView({ frame, rowHeight }: Options) {
  const [{ first, last }, setRange] = useState({ first: 0, last: OVERSCAN });
  // After the first paint, which needs only the rows in view.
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
