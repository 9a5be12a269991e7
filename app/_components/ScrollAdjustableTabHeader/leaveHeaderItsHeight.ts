import { debounce } from 'es-toolkit';
import { panelOf } from './panelOf';

/**
 * Gives the panel what the header leaves, before the content of the panel measures it. What is left to the header only
 * ever shrinks, so that the panel doesn't jump when the header opens again at the top; the panel's end then keeps free
 * what the header pushes out of the shell.
 */
export function leaveHeaderItsHeight(header: HTMLElement | null) {
  const panel = panelOf(header?.parentElement ?? null);
  if (!header || !panel) return;
  let left = header.clientHeight;
  const fit = () => {
    left = Math.min(left, header.clientHeight);
    panel.style.height = `calc(100% - ${left}px)`;
    panel.style.paddingBottom = `${header.clientHeight - left}px`;
  };
  fit();
  const follow = debounce(() => {
    panel.style.transition = 'height 0.05s linear';
    fit();
  }, 50);
  const observer = new ResizeObserver(follow);
  observer.observe(header);
  return () => {
    observer.disconnect();
    follow.cancel();
  };
}
