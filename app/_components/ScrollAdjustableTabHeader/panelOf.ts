/** Marks the scrolling element of a page. */
export const panelMark = { 'data-panel': true };

/** The scrolling panel around an element. Use this in effects that run before the panel's own ref is set. */
export const panelAround = (element: Element | null) => element?.closest<HTMLElement>('[data-panel]') ?? null;

/** The scrolling panel inside a page. */
export const panelOf = (shell: Element | null) => shell?.querySelector<HTMLElement>('[data-panel]') ?? null;
