const MARGIN = 20;
/**
 * Space for buttons that float at the bottom. Panes use it as padding, so that the buttons never cover a focused
 * input.
 */
export const MARGIN_BELOW = 80;

/** The element that scrolls this one. */
export function findScrollPane(element: Element): Element {
  for (let pane = element.parentElement; pane; pane = pane.parentElement) {
    if (/auto|scroll/.test(getComputedStyle(pane).overflowY)) return pane;
  }
  return document.scrollingElement ?? document.documentElement;
}

interface Options {
  /** Scrolls to the top even if the element is fully visible. */
  toTop?: boolean;
  isInstant?: boolean;
}

/**
 * Scrolls an element into view. Moves only its own pane: the browser's `scrollIntoView` would also move outer panes,
 * such as the list and details of a phone, which slide sideways.
 */
export function bringIntoView(element: Element, { toTop = false, isInstant = false }: Options = {}) {
  const pane = findScrollPane(element);
  const view = pane.getBoundingClientRect();
  const box = element.getBoundingClientRect();
  const toStart = box.top - view.top - MARGIN;
  const toEnd = box.bottom - view.bottom + MARGIN_BELOW;
  const top = toTop || toStart < 0 ? toStart : Math.min(toStart, Math.max(toEnd, 0));
  // A smooth scroll over a long distance would only blur.
  const isFar = Math.abs(top) > 3 * view.height;
  pane.scrollBy({ top, behavior: isInstant || isFar ? 'instant' : 'smooth' });
}
