import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import { useLocation, useNavigationType } from 'react-router';

/** How long to wait in milliseconds until the page has rendered far enough to scroll. */
const PATIENCE = 3000;

interface Place {
  element: WeakRef<Element>;
  top: number;
}

/** Scroll positions by the element's place in the page. */
type Places = ReadonlyMap<string, Place>;

/**
 * Restores the scroll positions of a page when the member returns with Back or Forward. Elements that stayed on
 * screen keep their current position.
 */
export function useRestoredScroll(page: RefObject<HTMLElement | null>) {
  const { key } = useLocation();
  const isReturn = useNavigationType() === 'POP';
  const current = useRef<Places>(new Map());
  const left = useRef(new Map<string, Places>());

  useEffect(() => {
    const root = page.current;
    const note = ({ target }: Event) => {
      if (!root || !(target instanceof Element) || target === root) return;
      const scrollPosition = { element: new WeakRef(target), top: target.scrollTop };
      current.current = new Map(current.current).set(pathTo(target, root), scrollPosition);
    };
    // In the capture phase, since scroll events don't bubble.
    root?.addEventListener('scroll', note, true);
    return () => root?.removeEventListener('scroll', note, true);
  }, [page]);

  useLayoutEffect(() => {
    current.current = new Map(
      [...current.current].filter(([, scrollPosition]) => isOnScreen(scrollPosition)),
    );
    const places = left.current.get(key);
    const stopReturning = isReturn && places && page.current ? returnTo(places, page.current) : undefined;
    return () => {
      stopReturning?.();
      left.current.set(key, current.current);
    };
  }, [key, isReturn, page]);
}

const isOnScreen = ({ element }: Place) => element.deref()?.isConnected ?? false;

/** Retries until every element has its position, or the member scrolls. */
function returnTo(places: Places, root: HTMLElement) {
  const waiting = new Map(
    [...places].filter(([, scrollPosition]) => scrollPosition.top > 0 && !isOnScreen(scrollPosition)),
  );
  const deadline = performance.now() + PATIENCE;
  let frame = 0;
  const stop = () => {
    cancelAnimationFrame(frame);
    for (const event of MEMBER_SCROLLS) root.removeEventListener(event, stop);
  };
  const attempt = () => {
    for (const [path, { top }] of waiting) {
      const element = elementAt(path, root);
      if (!element || element.scrollHeight - element.clientHeight < top) continue;
      element.scrollTop = top;
      waiting.delete(path);
    }
    if (waiting.size > 0 && performance.now() < deadline) frame = requestAnimationFrame(attempt);
    else stop();
  };
  for (const event of MEMBER_SCROLLS) root.addEventListener(event, stop, { passive: true });
  attempt();
  return stop;
}

const MEMBER_SCROLLS = ['wheel', 'touchstart', 'pointerdown', 'keydown'];

function pathTo(element: Element, root: Element): string {
  const parent = element.parentElement;
  if (!parent || element === root) return '';
  return `${pathTo(parent, root)}/${[...parent.children].indexOf(element)}`;
}

const elementAt = (path: string, root: Element) =>
  path
    .split('/')
    .slice(1)
    .reduce<Element | undefined>((element, index) => element?.children[Number(index)], root);
