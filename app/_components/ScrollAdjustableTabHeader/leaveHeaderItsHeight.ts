import { debounce } from 'es-toolkit';
import { panelOf } from './panelOf';

/**
 * A new shell gives the panel what the header leaves. From then on, what is left to the header only ever shrinks, so that
 * the panel doesn't jump when the header opens again at the top; the panel's end then keeps free what the header pushes
 * out of the shell.
 */
export function leaveHeaderItsHeight(header: HTMLElement | null) {
  const panel = panelOf(header?.parentElement ?? null);
  const area = panel?.parentElement;
  if (!header || !area) return;
  let left: number | undefined;
  // Not at once: measuring a page that has just been drawn would hold it up.
  const fit = debounce(() => {
    if (left !== undefined) panel.style.transition = 'height 0.05s linear';
    left = Math.min(left ?? header.clientHeight, header.clientHeight);
    area.style.flex = 'none';
    panel.style.height = `calc(100% - ${left}px)`;
    panel.style.paddingBottom = `${header.clientHeight - left}px`;
  }, 50);
  const observer = new ResizeObserver(fit);
  observer.observe(header);
  return () => {
    observer.disconnect();
    fit.cancel();
  };
}
