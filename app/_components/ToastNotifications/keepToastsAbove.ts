/** As the `ref` of what stands at the bottom of the window: the toasts there don't cover it. */
export function keepToastsAbove(element: HTMLElement) {
  const { style } = document.documentElement;
  const observer = new ResizeObserver(() =>
    style.setProperty('--room-below-toasts', `${element.offsetHeight}px`),
  );
  observer.observe(element);
  return () => {
    observer.disconnect();
    style.removeProperty('--room-below-toasts');
  };
}
