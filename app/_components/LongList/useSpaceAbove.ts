import { type RefObject, useLayoutEffect, useState } from 'react';
import { flushSync } from 'react-dom';

interface Options {
  list: RefObject<HTMLElement | null>;
  getPanel: () => HTMLElement | null;
  /** Measured anew with each change of these. */
  items: readonly unknown[];
  /** What it was when the list was on screen last. */
  known?: number;
}

/** The height of what stands above the list in its panel, in pixels, once it's known; it changes with the controls there. */
export function useSpaceAbove({ list, getPanel, items, known }: Options) {
  const [space, setSpace] = useState(known);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what stands above a list may change with its items
  useLayoutEffect(() => {
    const panel = getPanel();
    if (!list.current || !panel) return;
    const measure = () => {
      if (!list.current) return;
      const top = list.current.getBoundingClientRect().top - panel.getBoundingClientRect().top;
      setSpace(Math.round(top + panel.scrollTop));
    };
    measure();
    // At once, before the browser shows the rows where they don't belong.
    const observer = new ResizeObserver(() => flushSync(measure));
    for (const element of elementsAbove(list.current, panel)) observer.observe(element);
    return () => observer.disconnect();
  }, [list, getPanel, items]);
  return space;
}

function elementsAbove(list: HTMLElement, panel: HTMLElement) {
  const above: Element[] = [];
  for (let element: Element | null = list; element && element !== panel; element = element.parentElement) {
    const siblings = [...(element.parentElement?.children ?? [])];
    above.push(...siblings.slice(0, siblings.indexOf(element)));
  }
  return above;
}
