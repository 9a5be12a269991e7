import { type RefObject, useLayoutEffect, useState } from 'react';
import { flushSync } from 'react-dom';

interface Options {
  list: RefObject<HTMLElement | null>;
  getPanel: () => HTMLElement | null;
  /** Measures again when these change. */
  items: readonly unknown[];
  /** The last known value. */
  known?: number;
}

/** The height of the content above the list in its panel, in pixels, or undefined until it has been measured. */
export function useSpaceAbove({ list, getPanel, items, known }: Options) {
  const [space, setSpace] = useState(known);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the content above a list may change with its items
  useLayoutEffect(() => {
    const panel = getPanel();
    if (!list.current || !panel) return;
    const measure = () => {
      if (!list.current) return;
      const top = list.current.getBoundingClientRect().top - panel.getBoundingClientRect().top;
      setSpace(Math.round(top + panel.scrollTop));
    };
    measure();
    // Synchronous, so that the browser never paints the rows at the wrong position.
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
