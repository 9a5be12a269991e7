/** The class of the element that all toasts stand in. */
export const TOAST_PLACE = 'toast-place';

const findPlace = () => document.querySelector<HTMLElement>(`.${TOAST_PLACE}`);

const bars = new Set<HTMLElement>();

const makeRoom = () => {
  const height = Math.max(0, ...[...bars].map((bar) => bar.offsetHeight));
  findPlace()?.style.setProperty('--room-below-toasts', `${height}px`);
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

/** Keeps files on their way behind the menu of a phone, until the returned function is called. */
export function keepUploadsBehindMenu() {
  findPlace()?.toggleAttribute('data-over-menu', true);
  return () => void findPlace()?.toggleAttribute('data-over-menu', false);
}
