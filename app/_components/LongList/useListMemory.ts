import type { VirtualItem } from '@tanstack/react-virtual';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useLayoutEffect } from 'react';
import type { Rows } from './rows';

interface KnownList {
  /** How high the rows were: a list that comes back is as long as it was, so that the page finds its place. */
  rows: VirtualItem<number>[];
  /** How high the controls above them were. */
  spaceAbove?: number;
}

const lists = new Map<string, KnownList>();

/** How far down the lists of a panel stood when another tab took their place. */
const offsets = new WeakMap<HTMLElement, Map<string, number>>();

/**
 * The size of the panel that a list stood in last; the next one mostly has the same. The first list of a page has much
 * above it, so it begins with few rows; should some be missing, they are added before anything is seen.
 */
let panelSize: Rows['scrollRect'] = null;
const firstPanelSize = () => ({ width: 0, height: window.innerHeight / 3 });

interface Recall {
  name: string;
  /** The panel, if it has shown other lists before. */
  panel: HTMLElement | null;
  /** Back may have brought the panel to its old place already. */
  isReturn: boolean;
}

/** What is known of a list before it is drawn. */
export function recallList({ name, panel, isReturn }: Recall) {
  const known: KnownList = lists.get(name) ?? { rows: [] };
  const offset = panel ? offsets.get(panel)?.get(name) : undefined;
  return {
    ...known,
    panelSize: panelSize ?? firstPanelSize(),
    /** The app begins with this list. */
    isFirst: isReturn && panelSize === null,
    offset: panel && !isReturn ? (offset ?? 0) : offset,
  };
}

interface Options {
  name: string;
  getPanel: () => HTMLElement | null;
  spaceAbove: number;
  rows: Rows;
}

/** Remembers a list that is left. */
export function useListMemory({ name, getPanel, spaceAbove, rows }: Options) {
  const latestSpace = useLatest(spaceAbove);
  useLayoutEffect(() => {
    const panel = getPanel();
    if (!panel) return;
    return () => {
      lists.set(name, { rows: rows.takeSnapshot(), spaceAbove: latestSpace.current });
      panelSize = rows.scrollRect ?? panelSize;
      offsets.set(panel, new Map(offsets.get(panel)).set(name, rows.scrollOffset ?? 0));
    };
  }, [name, getPanel, latestSpace, rows]);
}
