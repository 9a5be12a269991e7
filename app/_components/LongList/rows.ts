import type { Virtualizer } from '@tanstack/react-virtual';

/** The rows of a list, those that aren't drawn too, each under its item's id. */
export type Rows = Virtualizer<HTMLElement, HTMLElement, number>;

export function scrollTo(panel: HTMLElement, rows: Rows, top: number) {
  panel.scrollTop = top;
  // At once, since the panel's scroll event comes only after this picture has been shown.
  rows.scrollOffset = panel.scrollTop;
}
