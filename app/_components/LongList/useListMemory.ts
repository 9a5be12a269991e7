import type { VirtualItem } from '@tanstack/react-virtual';
import { useLayoutEffect, useRef } from 'react';
import { type Rows, scrollTo } from './rows';

/** How high the rows of each list were: one that comes back is as long as it was, so that the page finds its place. */
const heights = new Map<string, VirtualItem<number>[]>();

/** How far down the lists of a panel stood when another tab took their place. */
const offsets = new WeakMap<HTMLElement, Map<string, number>>();

const NOTHING: VirtualItem<number>[] = [];

export const getKnownHeights = (name: string) => heights.get(name) ?? NOTHING;

interface Options {
  name: string;
  panel: HTMLElement | null;
  rows: Rows;
  drawAgain: () => void;
}

/** Remembers a list that is left, and puts it back in its place when its tab is chosen again. */
export function useListMemory({ name, panel, rows, drawAgain }: Options) {
  const isPlaced = useRef(false);
  useLayoutEffect(() => {
    if (!panel || isPlaced.current) return;
    isPlaced.current = true;
    const others = offsets.get(panel);
    if (!others) return;
    scrollTo(panel, rows, others.get(name) ?? 0);
    drawAgain();
  });
  useLayoutEffect(
    () => () => {
      if (!panel) return;
      heights.set(name, rows.takeSnapshot());
      offsets.set(panel, new Map(offsets.get(panel)).set(name, rows.scrollOffset ?? 0));
    },
    [name, panel, rows],
  );
}
