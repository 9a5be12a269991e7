/** The class of the element that all toasts stand in. */
export const TOAST_PLACE = 'toast-place';

const bars = new Set<HTMLElement>();

const makeRoom = () => {
  const height = Math.max(0, ...[...bars].map((bar) => bar.offsetHeight));
  const place = document.querySelector<HTMLElement>(`.${TOAST_PLACE}`);
  place?.style.setProperty('--room-below-toasts', `${height}px`);
};

/** As the `ref` of a bar at the lower edge of the window: toasts leave its buttons free. */
export function keepToastsAbove(bar: HTMLElement | null) {
  if (!bar) return;
  bars.add(bar);
  const observer = new ResizeObserver(makeRoom);
  observer.observe(bar);
  return () => {
    bars.delete(bar);
    observer.disconnect();
    makeRoom();
  };
}
