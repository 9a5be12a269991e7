/** The class of the element that contains all toasts. */
export const TOAST_PLACE = 'toast-place';

const findPlace = () => document.querySelector<HTMLElement>(`.${TOAST_PLACE}`);

const bars = new Set<HTMLElement>();

const makeRoom = () => {
  const height = Math.max(0, ...[...bars].map((bar) => bar.offsetHeight));
  findPlace()?.style.setProperty('--room-below-toasts', `${height}px`);
};

/** Use this as the `ref` of a bar at the bottom of the window, so that toasts don't cover it. */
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

/** Keeps upload toasts behind a phone's menu. Returns a function that undoes it. */
export function keepUploadsBehindMenu() {
  findPlace()?.toggleAttribute('data-over-menu', true);
  return () => void findPlace()?.toggleAttribute('data-over-menu', false);
}
