/** Marks the element of a page shell that scrolls. */
export const panelMark = { 'data-panel': true };

/** The scrolling panel that an element stands in. The panel's own ref is set only after what stands in it is ready. */
export const panelAround = (element: Element | null) => element?.closest<HTMLElement>('[data-panel]') ?? null;

/** The scrolling panel of a page shell. */
export const panelOf = (shell: Element | null) => shell?.querySelector<HTMLElement>('[data-panel]') ?? null;
