import type { Virtualizer } from '@tanstack/react-virtual';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { median } from 'es-toolkit';
import { useLayoutEffect, useRef } from 'react';
import { useLocation } from 'react-router';
import { findPlace, leavePlace, type Place } from './places';

type Rows = Virtualizer<HTMLElement, HTMLElement, number>;

interface Options {
  name: string;
  items: readonly { id: number }[];
  spaceAbove: number;
  panel: HTMLElement | null;
  rows: Rows;
  drawAgain: () => void;
}

/**
 * Keeps the member's place in a list. Below its top, what is on screen stays there when the list changes elsewhere; at
 * the top new rows come in, and the others glide to their new places.
 */
export function useRowsInPlace({ name, items, spaceAbove, panel, rows, drawAgain }: Options) {
  const last = useRef({ items, spaceAbove, starts: new Map<number, number>() });
  const step = useLatest(useLocation().key);

  useLayoutEffect(() => {
    if (!panel) return;
    const { items: lastItems, spaceAbove: lastSpace, starts } = last.current;
    last.current = { items, spaceAbove, starts: startsOf(rows) };
    if (starts.size === 0 || (items === lastItems && spaceAbove === lastSpace)) return;

    const offset = rows.scrollOffset ?? 0;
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

  // The place is found again once the panel and the space above the rows are known.
  const isPlaced = useRef(false);
  useLayoutEffect(() => {
    if (!panel || isPlaced.current) return;
    isPlaced.current = true;
    const place = findPlace({ name, panel, step: step.current });
    const index = items.findIndex(({ id }) => id === place?.id);
    const start = rows.measurementsCache[index]?.start;
    scrollTo(panel, rows, place && start !== undefined ? start - place.distance : 0);
    drawAgain();
  });
  useLayoutEffect(
    () => () => {
      if (panel) leavePlace({ name, panel, step: step.current }, placeOf(rows, last.current.spaceAbove));
    },
    [name, panel, rows, step],
  );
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

function scrollTo(panel: HTMLElement, rows: Rows, top: number) {
  panel.scrollTop = top;
  // At once, since the panel's scroll event comes only after this picture has been shown.
  rows.scrollOffset = panel.scrollTop;
}

function glide(rows: Rows, id: number, distance: number) {
  if (distance === 0 || window.matchMedia('(prefers-reduced-motion: reduce)').matches) return;
  rows.elementsCache.get(id)?.animate([{ transform: `translateY(${distance}px)` }, { transform: 'none' }], {
    duration: 250,
    easing: 'ease-out',
  });
}

/** The topmost row on screen; none where the list stands at its top. */
function placeOf(rows: Rows, spaceAbove: number): Place | undefined {
  const offset = rows.scrollOffset ?? 0;
  const row = rows.getVirtualItems().find(({ end }) => end > offset);
  return row && offset > spaceAbove ? { id: row.key, distance: row.start - offset } : undefined;
}
