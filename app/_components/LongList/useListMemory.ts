import type { VirtualItem } from '@tanstack/react-virtual';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useLayoutEffect } from 'react';
import type { Rows } from './rows';

interface KnownList {
  /**
   * The measured heights of the rows. They give a restored list its previous length, so that the page can scroll to
   * its position.
   */
  rows: VirtualItem<number>[];
  /** The height of the controls above the list. */
  spaceAbove?: number;
}

const lists = new Map<string, KnownList>();

/** The scroll positions of a panel's lists when another tab replaced them. */
const offsets = new WeakMap<HTMLElement, Map<string, number>>();

/**
 * The size of the last list's panel, which is usually the same for the next one. The first list of a page has other
 * content above it, so it starts with few rows. Missing ones are added before the paint.
 */
let panelSize: Rows['scrollRect'] = null;
const firstPanelSize = () => ({ width: 0, height: window.innerHeight / 3 });

interface ListIdentity {
  name: string;
  /** The panel, if it has shown other lists before. */
  panel: HTMLElement | null;
  /** Whether the member returned with Back, which may already have restored the scroll position. */
  isReturn: boolean;
}

/** What is known about a list before it renders. */
export function readListMemory({ name, panel, isReturn }: ListIdentity) {
  const known: KnownList = lists.get(name) ?? { rows: [] };
  const offset = panel ? offsets.get(panel)?.get(name) : undefined;
  return {
    ...known,
    panelSize: panelSize ?? firstPanelSize(),
    /** Whether this is the first list after the app's start. */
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

/** Saves the state of a list when it unmounts. */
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
