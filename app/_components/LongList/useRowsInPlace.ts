import { median } from 'es-toolkit';
import { useLayoutEffect, useRef } from 'react';
import { type Rows, scrollTo } from './rows';

interface Options {
  items: readonly { id: number }[];
  /** Left out until it's known. */
  spaceAbove?: number;
  getPanel: () => HTMLElement | null;
  rows: Rows;
  drawAgain: () => void;
}

/**
 * Keeps the member's place in a list. Below its top, what is on screen stays there when the list changes elsewhere; at
 * the top new rows come in, and the others glide to their new places.
 */
export function useRowsInPlace({ items, spaceAbove, getPanel, rows, drawAgain }: Options) {
  // Some browsers keep the place by themselves, and so would move the panel a second time.
  useLayoutEffect(() => {
    const panel = getPanel();
    if (!panel) return;
    panel.style.setProperty('overflow-anchor', 'none');
    return () => void panel.style.removeProperty('overflow-anchor');
  }, [getPanel]);

  // Of before this drawing, which may itself move the panel as it measures new rows.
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
    // A row may jump to the list's top, such as one that was just commented on; most tell where the reader is.
    const shift = isReading && moves.length > 0 ? median(moves.map(({ distance }) => distance)) : 0;
    if (shift !== 0) {
      scrollTo(panel, rows, offset + shift);
      drawAgain();
    }
    if (items !== lastItems) for (const { id, distance } of moves) glide(rows, id, shift - distance);
  });
}

const startsOf = (rows: Rows) => new Map(rows.getVirtualItems().map(({ key, start }) => [key, start]));

/** How far each row that was drawn has moved, in pixels; rows that are gone are left out. */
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
