import { debounce } from 'es-toolkit';
import { panelOf } from './panelOf';

/**
 * Sets the height of the panel to the space below the header. After that the header's share only shrinks, so that the
 * panel doesn't jump when the header expands again at the top. The panel then has free space at its end for the part
 * that the header pushes out of view.
 */
export function leaveHeaderItsHeight(header: HTMLElement | null) {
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
