const MARGIN = 20;
/** Buttons may float at the lower edge. They mustn't hide what is being written, either: panes take it as their padding. */
export const MARGIN_BELOW = 80;

/** The element whose scroll bar moves this one. */
export function findScrollPane(element: Element): Element {
  for (let pane = element.parentElement; pane; pane = pane.parentElement) {
    if (/auto|scroll/.test(getComputedStyle(pane).overflowY)) return pane;
  }
  return document.scrollingElement ?? document.documentElement;
}

interface Options {
  /** Also where all of it is on screen already. */
  toTop?: boolean;
  isInstant?: boolean;
}

/**
 * Scrolls until the element is on screen. Only its own pane moves; the browser's way would also push the panes around
 * it, such as the slides of a phone's list and details.
 */
export function bringIntoView(element: Element, { toTop = false, isInstant = false }: Options = {}) {
  const pane = findScrollPane(element);
  const view = pane.getBoundingClientRect();
  const box = element.getBoundingClientRect();
  const toStart = box.top - view.top - MARGIN;
  const toEnd = box.bottom - view.bottom + MARGIN_BELOW;
  const top = toTop || toStart < 0 ? toStart : Math.min(toStart, Math.max(toEnd, 0));
  // A long way would only be a blur.
  const isFar = Math.abs(top) > 3 * view.height;
  pane.scrollBy({ top, behavior: isInstant || isFar ? 'instant' : 'smooth' });
}
