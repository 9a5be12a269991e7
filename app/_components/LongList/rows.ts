import type { Virtualizer } from '@tanstack/react-virtual';

/** The virtualizer of a list, with the item's id as the key of each row. */
export type Rows = Virtualizer<HTMLElement, HTMLElement, number>;

export function scrollTo(panel: HTMLElement, rows: Rows, top: number) {
  panel.scrollTop = top;
  // Updated at once, since the panel's scroll event arrives after the next paint.
  rows.scrollOffset = panel.scrollTop;
}
