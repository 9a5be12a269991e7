import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import { useLocation, useNavigationType } from 'react-router';

/** How long a page may take to be drawn again as far as it was. */
const PATIENCE = 3000;

interface Place {
  element: WeakRef<Element>;
  top: number;
}

/** The scrolled elements, each under its position in the page's tree. */
type Places = ReadonlyMap<string, Place>;

/**
 * Brings everything that scrolls in a page back to where it was when the member returns to it with Back or Forward.
 * What has stayed on screen meanwhile keeps its place of now.
 */
export function useKeptPlaces(page: RefObject<HTMLElement | null>) {
  const { key } = useLocation();
  const isReturn = useNavigationType() === 'POP';
  const current = useRef<Places>(new Map());
  const left = useRef(new Map<string, Places>());

  useEffect(() => {
    const root = page.current;
    const note = ({ target }: Event) => {
      if (!root || !(target instanceof Element) || target === root) return;
      const place = { element: new WeakRef(target), top: target.scrollTop };
      current.current = new Map(current.current).set(pathTo(target, root), place);
    };
    // Scrolling doesn't bubble.
    root?.addEventListener('scroll', note, true);
    return () => root?.removeEventListener('scroll', note, true);
  }, [page]);

  useLayoutEffect(() => {
    current.current = new Map([...current.current].filter(([, place]) => isOnScreen(place)));
    const places = left.current.get(key);
    const stopReturning = isReturn && places && page.current ? returnTo(places, page.current) : undefined;
    return () => {
      stopReturning?.();
      left.current.set(key, current.current);
    };
  }, [key, isReturn, page]);
}

const isOnScreen = ({ element }: Place) => element.deref()?.isConnected ?? false;

/** Tries until everything stands as far down as it did, or the member scrolls. */
function returnTo(places: Places, root: HTMLElement) {
  const waiting = new Map([...places].filter(([, place]) => place.top > 0 && !isOnScreen(place)));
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
