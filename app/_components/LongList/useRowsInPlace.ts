import { median } from 'es-toolkit';
import { useLayoutEffect, useRef } from 'react';
import { type Rows, scrollTo } from './rows';

interface Options {
  items: readonly { id: number }[];
  /** Undefined until it has been measured. */
  spaceAbove?: number;
  getPanel: () => HTMLElement | null;
  rows: Rows;
  rerender: () => void;
}

/**
 * Keeps the member's position in a list. While scrolled down, the visible rows stay where they are when the list
 * changes elsewhere. At the top, new rows appear and the others move with an animation.
 */
export function useRowsInPlace({ items, spaceAbove, getPanel, rows, rerender }: Options) {
  // Turns off scroll anchoring, with which some browsers would move the panel a second time.
  useLayoutEffect(() => {
    const panel = getPanel();
    if (!panel) return;
    panel.style.setProperty('overflow-anchor', 'none');
    return () => void panel.style.removeProperty('overflow-anchor');
  }, [getPanel]);

  // From before this render, which may move the panel itself when it measures new rows.
  const offset = rows.scrollOffset ?? 0;
  const last = useRef({ items, spaceAbove, starts: new Map<number, number>() });

  useLayoutEffect(() => {
    const panel = getPanel();
    if (!panel) return;
    const { items: lastItems, spaceAbove: lastSpace, starts } = last.current;
    last.current = { items, spaceAbove, starts: startsOf(rows) };
    if (lastSpace === undefined || (items === lastItems && spaceAbove === lastSpace)) return;

    const moves = [...movesOf(starts, items, rows)];
    const isReading = offset > lastSpace;
    // A single row may jump to the top, for example after a comment. The median shows how far most rows have moved.
    const shift = isReading && moves.length > 0 ? median(moves.map(({ distance }) => distance)) : 0;
    if (shift !== 0) {
      scrollTo(panel, rows, offset + shift);
      rerender();
    }
    if (items !== lastItems) for (const { id, distance } of moves) glide(rows, id, shift - distance);
  });
}

const startsOf = (rows: Rows) => new Map(rows.getVirtualItems().map(({ key, start }) => [key, start]));

/** How far each rendered row has moved, in pixels. Skips removed rows. */
function* movesOf(starts: ReadonlyMap<number, number>, items: Options['items'], rows: Rows) {
  const indexes = new Map(items.map(({ id }, index) => [id, index]));
  for (const [id, start] of starts) {
    const row = rows.measurementsCache[indexes.get(id) ?? -1];
    if (row) yield { id, distance: row.start - start };
  }
}

function glide(rows: Rows, id: number, distance: number) {
  if (distance === 0 || window.matchMedia('(prefers-reduced-motion: reduce)').matches) return;
  rows.elementsCache.get(id)?.animate([{ transform: `translateY(${distance}px)` }, { transform: 'none' }], {
    duration: 250,
    easing: 'ease-out',
  });
}
