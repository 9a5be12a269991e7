import { debounce } from 'es-toolkit';
import { panelOf } from './panelOf';

/**
 * Gives the panel the space below the header at the header's smallest height so far, so that the panel doesn't jump
 * when the header expands again at the top. Padding at the panel's end makes up for the part that the expanded header
 * pushes out of view.
 */
export function sizePanelBelowHeader(header: HTMLElement | null) {
  const panel = panelOf(header?.parentElement ?? null);
  const area = panel?.parentElement;
  if (!header || !area) return;
  let left: number | undefined;
  // Debounced, since measuring would delay a page that has just rendered.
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
